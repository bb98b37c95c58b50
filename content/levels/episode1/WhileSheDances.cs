namespace Content.Levels;

/// <summary>Tells a level when she begins to dance under a booster's spell and when she stops, and can stop her early.</summary>
public class WhileSheDances : Component
{
    public SceneEvent onBegin = new(),
        onEnd = new();

    bool dances;

    static RedirectToMe? Spell =>
        GameManager.Instance!.wayPointMovement.distractPoint is { myRedirectType: RedirectType.BoosterRedirect } spell ? spell : null;

    protected override void OnFrame()
    {
        if (dances == (Spell != null))
            return;
        dances = !dances;
        (dances ? onBegin : onEnd).Invoke();
    }

    /// <summary>Ends the dance. A prank that has been waiting for the end of the dance now calls her.</summary>
    public void StopTheMusic() => Spell?.CallDistractEnd();
}
