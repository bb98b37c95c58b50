/// <summary>A preview that shows the chosen character.</summary>
[Spare("MenuStage shows the chosen child")]
public class SelectedPlayerModel : Component
{
    public SceneObject? JoryModel,
        WelnaModel;

    protected override void OnStart()
    {
        // Index 1 selects WelnaModel and any other value selects JoryModel, so the two are
        // switched to opposite states.
        var isWelna = PreferenceManager.CurrentCharacterIndex == 1;
        JoryModel.Switch(!isWelna);
        WelnaModel.Switch(isWelna);
    }
}
