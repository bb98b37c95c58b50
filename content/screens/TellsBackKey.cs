namespace Content.Screens;

/// <summary>Lets the back key know that its screen is on top, and that it is gone.</summary>
sealed class TellsBackKey : Component
{
    public MenuStates State;

    protected override void OnEnabled() => BackButtonHandler.Instance?.ChangeState(State);

    protected override void OnDisabled() => BackButtonHandler.Instance?.BackButtonTabbed(State);
}
