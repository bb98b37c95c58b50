/// <summary>Shows the belongings of the chosen character, such as his school bag.</summary>
public class PlayerTypeCheck : Component
{
    public List<SceneObject?> ObjectsToEnableOnPlayer0 = [],
        ObjectsToEnableOnPlayer1 = [];

    protected override void OnWake()
    {
        var index = PreferenceManager.CurrentCharacterIndex;
        Log.Write("Current Player Is : " + index);
        (index == 0 ? ObjectsToEnableOnPlayer0 : ObjectsToEnableOnPlayer1).Switch(true);
    }
}
