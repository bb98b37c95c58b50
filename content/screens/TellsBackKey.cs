namespace Content.Screens;

/// <summary>Tells the back key when its screen is on top, and when it is gone.</summary>
sealed class TellsBackKey : Component
{
    public MenuStates State;

    protected override void OnEnabled() => BackButtonHandler.Instance?.ChangeState(State);

    protected override void OnDisabled() => BackButtonHandler.Instance?.BackButtonTabbed(State);
}
