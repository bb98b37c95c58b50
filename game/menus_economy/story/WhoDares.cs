/// <summary>The question at the end of the story before the first level: which of the two children sneaks in.
/// The menu doesn't ask again, but the player can change his answer there.</summary>
public class WhoDares : Component
{
    public void Answer(int character)
    {
        Economy.Click();
        PreferenceManager.CurrentCharacterIndex = character;
        PreferenceManager.FirstTimeMenuStatus = 1;
    }
}
