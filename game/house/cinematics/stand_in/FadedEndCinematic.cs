using static InLevel;

/// <summary>Fades the screen to dark and back. In the dark, a stand-in takes the teacher's place and sets off.</summary>
public abstract class FadedEndCinematic : Component
{
    const float FadeStep = 0.05f,
        StepSeconds = 0.05f,
        Dark = 0.95f;

    [Required]
    public SceneObject endCinematicEnemy = null!,
        positionOnRedirectStart = null!;

    public Animator? endCineEnemyAnimator;
    public Agent? endCineEnemyNavAgent;
    public StandInMovement? cineWayPointMovement;
    public List<SceneObject?> redirectPointsList = [];
    public Color color;

    [Required]
    public Image fadingImage = null!;

    public List<SceneObject?> enableObjectsDuringFading = [];

    protected override void OnStart()
    {
        endCineEnemyAnimator = endCinematicEnemy.InChildren<Animator>();
        endCineEnemyNavAgent = endCinematicEnemy.Get<Agent>();
        cineWayPointMovement = endCinematicEnemy.Get<StandInMovement>();
    }

    protected IEnumerator<Wait> FadeAndSendTo(WayPoint first)
    {
        // The teacher can't hold his controls during this film, because she is switched off in the dark.
        Controls.Take(this, Control.Screen);
        // This film comes only after a prank that has worked, so the level is won.
        Hub.mhud.KeepWin();
        color = fadingImage.Color;
        do yield return Fade(FadeStep);
        while (color.A < Dark);

        enableObjectsDuringFading.Switch(true);
        SwapHer(first);
        yield return Wait.Seconds(0.5f);

        color = fadingImage.Color;
        do yield return Fade(-FadeStep);
        while (color.A > 0);
    }

    Wait Fade(float by)
    {
        fadingImage.Color = color = color with { A = Math.Clamp(color.A + by, 0, 1) };
        return Wait.Seconds(StepSeconds);
    }

    void SwapHer(WayPoint first)
    {
        endCineEnemyNavAgent?.ClearPath();
        endCinematicEnemy.MoveTo(positionOnRedirectStart.Position, positionOnRedirectStart.Rotation);
        if (endCineEnemyNavAgent.Exists())
            endCineEnemyNavAgent.Enabled = true;
        Hub.neighbourController.Object.Switch(false);
        Hub.hintManager.HideHintPanel();
        cineWayPointMovement?.HeadFor(first);
        cineWayPointMovement?.Play(first.OnTheWay, this);
    }
}
