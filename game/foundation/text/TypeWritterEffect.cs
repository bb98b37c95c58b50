/// <summary>Types out text for an event, even while the game is paused.</summary>
public class TypeWritterEffect : Component
{
    /// <summary>Seconds for the whole text.</summary>
    public float TimeForExecution;

    public void SetTimeForExecution(float seconds) => TimeForExecution = seconds;

    public void SetText(string text)
    {
        if (Get<Label>() is not { } label)
            return;
        label.Text = "";
        Run(Gloomhall_5.UtilityMethods.TypeProceduralText(label, text, TimeForExecution));
    }
}
