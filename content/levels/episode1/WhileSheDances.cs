namespace Content.Levels;

/// <summary>Tells a level when a booster's spell falls on her and when it wears off, and can end it early.</summary>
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

    /// <summary>A prank that has waited for the end calls her then.</summary>
    public void StopTheMusic() => Spell?.CallDistractEnd();
}
