/// <summary>The place where the teacher finds out that her shampoo was not what it seemed, and runs to the mirror.</summary>
public class ChangeHairColorClass : Component
{
    public static event Action? ChangeColor;

    public HUD? mHud;
    public SceneObject? target,
        camForHairChangeView;
    public AudioSource? dameVorlaDialogue;

    protected override void OnStart() => mHud = HUD.Instance;

    protected override void ContactBegan(Collider other)
    {
        // Without a BottleMixing in the world whose mixed flag is set, she passes this place and
        // nothing happens.
        if (other.Tag != Constant.TAG.ENEMY || World.Find<BottleMixing>() is not { mixed: true })
            return;
        if (other.Get<WayPointMovement>() is { } route)
        {
            // Her usual route is stopped before the coroutine gives her agent a new destination,
            // so that the two don't both steer her.
            route.Deactivate();
            route.Enabled = false;
        }
        ChangeColor?.Invoke();
        dameVorlaDialogue?.Play();
        Run(Disable2ndaryCamForTime(other.Object));
    }

    /// <summary>
    /// Runs in three steps: the target appears and her secondary camera goes off at once, she
    /// starts running after 2 seconds, and the full-screen view follows 1.5 seconds later, 3.5
    /// seconds after the contact.
    /// </summary>
    public IEnumerator<Wait> Disable2ndaryCamForTime(SceneObject she)
    {
        var route = she.Get<WayPointMovement>();
        target.Switch(true);
        she.Get<NeighbourController>()?.secondaryCamera.Switch(false);
        yield return Wait.Seconds(2);
        if (route?.SecondaryCamera is { } rig)
        {
            rig.LocalAngles = new(8.84f, 180, 0);
            rig.LocalPosition = new(0, -0.39f, -0.58f);
            if (rig.InChildren<Camera>() is { } lens)
                lens.Far = 25;
        }
        // Without an agent or a target she doesn't run, but the alert and the camera change still
        // follow.
        if (she.Get<Agent>() is { } agent && target != null)
        {
            agent.Speed = 5;
            agent.Destination = target.Position;
        }
        she.Get<EnemyAnimationController>()?.OnAlert();
        yield return Wait.Seconds(1.5f);
        // The route component was disabled on contact, but that only stops its own updates; its
        // methods can still be called.
        route?.ActionForFullScreenCinematics(true);
        camForHairChangeView.Switch(true);
    }
}
