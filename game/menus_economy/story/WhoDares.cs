/// <summary>The question at the end of the story: which of the two sneaks in.
/// The menu can change the answer later, and needn't ask again.</summary>
public class WhoDares : Component
{
    public void Answer(int character)
    {
        Economy.Click();
        PreferenceManager.CurrentCharacterIndex = character;
        PreferenceManager.FirstTimeMenuStatus = 1;
    }
}
