/// <summary>A preview that shows the chosen character.</summary>
public class SelectedPlayerModel : Component
{
    public SceneObject? JoryModel, WelnaModel;

    protected override void OnStart()
    {
        var isWelna = PreferenceManager.CurrentCharacterIndex == 1;
        if (JoryModel.Exists()) JoryModel.Active = !isWelna;
        if (WelnaModel.Exists()) WelnaModel.Active = isWelna;
    }
}

/// <summary>Shows what belongs to the chosen character, such as his school bag.</summary>
public class PlayerTypeCheck : Component
{
    public List<SceneObject?> ObjectsToEnableOnPlayer0 = [], ObjectsToEnableOnPlayer1 = [];

    protected override void OnWake()
    {
        var index = PreferenceManager.CurrentCharacterIndex;
        Log.Write("Current Player Is : " + index);
        DelayedSwitch.Now(index == 0 ? ObjectsToEnableOnPlayer0 : ObjectsToEnableOnPlayer1, true);
    }
}
