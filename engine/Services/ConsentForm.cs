namespace Engine;

/// <summary>The privacy question over the whole window.</summary>
sealed class ConsentForm : Interruption
{
    readonly Action<bool> answered;

    ConsentForm(Action<bool> answered) => this.answered = answered;

    public static void Open(Action<bool> answered) => new ConsentForm(answered).Open();

    protected override void Frame(float seconds) => Close(() => answered(true));
}
