namespace Content.Screens;

/// <summary>Tells the back-key handler when this screen opens, and when it closes.</summary>
sealed class TellsBackKey : Component
{
    public MenuStates State;

    protected override void OnEnabled() => BackButtonHandler.Instance?.ChangeState(State);

    protected override void OnDisabled() => BackButtonHandler.Instance?.BackButtonTabbed(State);
}
