/*
 * Sends the teacher's animation events by name and checks what they do to her hands, looks, props,
 * cameras and voice. Each table row becomes a `Trial`: something to run, a function that reads a
 * value, and the values expected at certain times. `Calls` builds it from event names, while the
 * pan of the second camera uses `Row` directly. The test starts a level and quiets her before
 * `Check` gets the trial. Rows must reach her only from inside their lambdas, since the tables can
 * be built before any level exists.
 */
using static EnemyHoldingItems;

namespace Tests;

/// <summary>Everything that the teacher's clips can call by name, called in the same way during a level.</summary>
public class ClipEventKitTests : KitTests
{
    /// <summary>
    /// Each table named here adds its rows as separate cases, and each case starts the level again,
    /// so no row may count on what another did. A new table has to be listed here to be run.
    /// </summary>
    [
        Theory,
        MemberData(nameof(Held)),
        MemberData(nameof(Looks)),
        MemberData(nameof(Props)),
        MemberData(nameof(Shots)),
        MemberData(nameof(Voice))
    ]
    public void A_clip_event_does_its_work(Trial trial)
    {
        // `She` goes through `GameManager.Instance`, so the level has to be up before the next
        // lines touch her.
        Pilot.Plays("Ep1Lvl1Free").WaitsUntil(() => Input.IsCaptured, within: 60);
        // Stops her daily round, which would keep changing her clothes, camera and voice.
        She.wayPointMovement.isDeactive = true;
        She.wayPointMovement.StopAll();
        // With her animator standing still, her own clips don't advance and send events among
        // those of the trial. Layer weights can still be set and read.
        She.EnemyAnimator.Speed = 0;
        Check(trial);
    }

    /// <summary>
    /// Looked up on each use, because every case has a teacher of its own. A stored one would
    /// belong to an earlier level.
    /// </summary>
    static NeighbourController She => GameManager.Instance!.neighbourController;
    /// <summary>
    /// Most rows in `Shots` read this object or its parent. Some add position and angles to check
    /// both in one vector: "BustedCameraAngle" alone gives (0.059, 1.13, -0.983), and with
    /// "ChangeCameraAngle" the sum has 24.059 for X, so the turn adds 24.
    /// </summary>
    static SceneObject Lens => She.cameraForFullScreenReaction;

    // csharpier-ignore
    public static TheoryData<Trial> Held => new()
    {
        Calls("ShowChampa", Holds(Champaign), (0, true)),
        Calls("ShowChampa; ToggleChampaignSpilling 0", Holds(Champaign), (0, false)),
        Calls("ToggleChampaignCorkAndCover 1", e => (Holds(ChampaignCorkWithCover)(e), Holds(ProjecileCork)(e)), (0, ((object)true, (object)false)), (0.2, ((object)true, (object)true))),
        Calls("ShowBeeHiveInHand 1", Holds(BeeHive), (0, true)),
        Calls("ShowBeesOnFace 1", e => e.GetItemIdentity(e.GetEnemyObject(BeesAroundFace)), (0, BeesAroundFace)),
        Calls("ShowBeesOnFace 1; ShowBeesOnFace 2", Holds(BeesAroundFace), (0, false)),
        Calls("EnableMaskPeelingRoughly", Holds(FaceMaskForRoughPeel), e => e.GetEnemyObject(FaceMaskForRoughPeel), (0, true)),
        Calls("ShowTearsInEyes", Holds(TearsInEyes), (0, true)),
        Calls("ShowTearsInEyes; RemoveTearsFromEyes", e => e.tearsInEyes_Material!.Number("_Opacity") > -1, e => e.tearsInEyes_Material = new(), (0.5, true), (1.2, false)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Looks => new()
    {
        Calls("MakeGreenEyes", e => e.r_eye!.Material!.Name, (0, "Green eyes")),
        Calls("MakeRashesFace", e => e.face!.Material!.Name, (0, "Rash")),
        Calls("ChoclateEffect", e => (e.face!.Material!.Name, e.body!.Material!.Name), (0, ("Chocolate", "Chocolate"))),
        Calls("CakeBlastEffect", e => (e.body!.Material!.Name, e.cakeSplattersOnFace!.Active), (0, ("Soot", true))),
        Calls("ExplosionEffect", e => (e.face!.Material!.Name, e.burntHair!.Active, Said() == e.explosionAudio), e => e.burntHair = Thing(false), (0, ("Soot", true, true))),
        Calls("StartStompEffect", e => (e.l_eye!.Material!.Name, e.steamFromEars!.Active, Said() == e.scream), (0, ("Red eyes", true, true))),
        Calls("StartStompEffect; EndStompEffect", e => (e.l_eye!.Material == e.normalEyes_Material, e.steamFromEars!.Active), (0, (true, false))),
        Calls("ShowBurpEffect 1", e => e.burpEffect!.Active, e => e.burpEffect = Thing(false), (0, true)),
        Calls("SwellFingers", e => e.FingersAfterTrap[0]!.LocalScale.X, e => e.FingersAfterTrap = [Thing(false)], (0.2, 1.2), (0.4, 1), (0.6, 1.2)),
        Calls("AnimateFingers", e => e.FingersAfterTrap[1]!.LocalScale.Z * 100, e => e.FingersAfterTrap = [Thing(), Thing()], (0.5, 100), (0.75, 9), (1, 3)),
        Calls("DisableSleepingBubbles", e => e.SleepingParticle!.Active, _ => Thing(tag: "SleepingBubbles"), (0, false)),
        Calls("EnableMyJacket", e => e.myJacket!.Active, e => e.myJacket = Thing(false), (0, true)),
        Calls("ReduceLayerWeight", Weight(AnimationLayerNames.OneArmLayer), e => e.IncreaseLayerWeight(), (0, 0)),
        Calls("SetFaceAnimationWeight 0.4", Weight(AnimationLayerNames.FaceLayer), (0, 0.4)),
        Calls("SetFaceAnimationWeight 1; ResetFaceLayer", Weight(AnimationLayerNames.FaceLayer), (0.1, 0)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Props => new()
    {
        Calls("EnableMouseTrap", e => (e.MouseTrap!.Active, World.WithName("Mouse_Trap_OnTable") == null),
            e => { e.MouseTrap = Thing(false); Thing(name: "Mouse_Trap_OnTable"); }, (0, (true, true))),
        Calls("DisableDustingCloth", e => e.DustingCloth!.Active, e => e.DustingCloth = Thing(), (0, false)),
        Calls("AddMaskAfterHavingTea; ThrowCup", e => e.CupOfTea!.Get<Body>()!.Velocity.X,
            e => { e.CupOfTea = Under(Thing(at: V(0, 60, 0)), new Body { IsFixed = true }, new SphereCollider()).Object; e.forceOnCupDiretion = Thing(at: V(5, 60, 0)); }, (0.1, 2)),
        Calls("AddForceToFireExtinguisher", e => Vector3.Dot(e.Fire_Extinguisher_Throw!.Get<Body>()!.Velocity, e.Object.Right) < -10,
            e => e.Fire_Extinguisher_Throw = Under(Thing(at: V(0, 60, 0)), Floating(), new SphereCollider()).Object, (0.3, true)),
        Calls("PositionSet", _ => She.NavAgent.Enabled ? "walks" : She.Position, e => e.NeighborTransform = Thing(at: V(8, 0, 30)), (0.2, V(8, 0, 30))),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Shots => new()
    {
        Calls("SmokeFromEarCameraAngle", _ => She.secondaryCamera.LocalPosition, (0, V(-0.176, 1.93, -2.01))),
        Calls("BustedCameraAngle", _ => Lens.LocalPosition, (0, V(0.059, 1.13, -0.983))),
        Calls("BustedCameraAngleWhileStand", _ => Lens.LocalPosition, (0, V(0.073, 1.317, -1.43))),
        Calls("BustedCameraAngle; ChangeCameraAngle", _ => Lens.LocalPosition + Lens.LocalAngles, (0, V(24.059, 1.13, -0.983))),
        Calls("ChangeCameraAngleInAnimation", _ => Lens.Parent!.LocalAngles.Y, (0, 223)),
        Calls("StartCinematicCameraAngleChange; ChangeCameraAngleDuringPlug", _ => Lens.LocalPosition, (0, V(0.067, 0.289, -1.017))),
        Calls("StartCinematicCameraAngleChange; ChangeCameraAngleDuringPlug; ReturnToOrignalPosition",
            _ => Lens.LocalPosition + Lens.Parent!.LocalAngles, (0, V(0.03, 209.492, -1.915))),
        Calls("SetCamera", _ => Lens.Parent!.LocalAngles.Y, (0, 316.06)),
        Calls("BustedCameraAngle; CameraShake 20", _ => Lens.LocalRotation.W < 0.9999f, _ => Lens.Active = true, (0.3, true), (1.3, false)),
        Calls("RotateAfterDrumBlast", e => e.endCinematicCamera!.Position + V(e.endCinematicCamera.Angles.X, 0, 0), e => e.endCinematicCamera = Thing(), (1.1, V(37.56, 1.37, -0.7))),
        Row(() => Then(She.wayPointMovement, route => { Lens.Active = true; route.makePanSecondaryCamera(default, V(1, 2, 3), timeToPan: 1, delayBeforePan: 0.5f); }),
            _ => Vector3.Distance(Lens.LocalPosition, V(1, 2, 3)) < 0.01f, (1.3, false), (1.7, true)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Voice => new()
    {
        Calls("PlayDialogueOnGetUp", _ => Said()?.Name, (0, "vorla_alert")),
        Calls("ShoutBeforeleave", _ => Said()?.Name, (0, "vorla_shout_leave")),
        Calls("MouseTrap", _ => Said()?.Name, (0, "vorla_mouse_trap")),
        Calls("MouseTrapAfter", _ => Said()?.Name, (0, "vorla_mouse_trap_after")),
        Calls("AngerSound", _ => Said()?.Name, (0, "vorla_anger")),
        Calls("ShoutInFear2", e => e.Get<SituationSounds>()!.mAudioSource!.Clip?.Name, (0, "vorla_fear_2")),
        Calls("IncreaseLayerWeight; ScreamSound", Weight(AnimationLayerNames.OneArmLayer), (0, 0)),
    };

    /// <summary>
    /// For events that need nothing prepared. Each reading pairs a time with the value due then:
    /// the row for "ToggleChampaignCorkAndCover 1" expects the covered cork at 0 and the flying one
    /// as well by 0.2. Its casts to `object` matter, because `Holds` returns `object?` and a boxed
    /// pair of `bool` is a different tuple type, which doesn't equal a pair of `object`.
    /// </summary>
    static Trial Calls(string events, Func<AnimationEvents, object?> read, params (double At, object? Is)[] readings) =>
        Calls(events, read, _ => { }, readings);

    /// <param name="events">The events to call, each with its number if it takes one.</param>
    /// <param name="prepare">Gives her the things that the events work on, if she doesn't have them anyway.</param>
    static Trial Calls(
        string events,
        Func<AnimationEvents, object?> read,
        Action<AnimationEvents> prepare,
        params (double At, object? Is)[] readings
    )
    {
        // `Called` is handed over without being run, so nothing touches the level while the tables
        // are built. The event text becomes the trial's name and tells which row failed.
        return Row(Called, read, readings) with { Name = events };

        AnimationEvents Called()
        {
            var relay = She.enemyAnimationEvents;
            // Has to come before the events, which work on the fields that it fills, such as
            // `burntHair` or `MouseTrap`.
            prepare(relay);
            // "ShowChampa; ToggleChampaignSpilling 0" becomes two calls in that order, the second
            // with the number 0. The separator includes the space: without it both would be taken
            // for one event.
            foreach (var words in events.Split("; ").Select(each => each.Split(' ')))
            {
                // Her events are spread over two components. `GetMethod` finds public methods
                // only, so a name that is public in `SituationSounds` goes there and any other
                // goes to the relay. An overloaded name would throw here.
                Component hears = typeof(SituationSounds).GetMethod(words[0]) != null ? relay.Get<SituationSounds>()! : relay;
                // A number is always sent as a `float`, even a whole one like the 1 in
                // "ShowBurpEffect 1". An event without one gets null.
                hears.Send(words[0], words.Length > 1 ? float.Parse(words[1]) : null);
            }
            // The relay is what the row's `read` receives as `e`, after all events have been sent.
            return relay;
        }
    }

    /// <summary>
    /// The enum's value is the index, so the order of `holdingItemsList` has to match
    /// `EnemyHoldingItems`. An empty slot reads as false, just like an inactive item.
    /// </summary>
    static Func<AnimationEvents, object?> Holds(EnemyHoldingItems item) => relay => relay.holdingItemsList[(int)item] is { Active: true };

    /// <summary>
    /// Ignores the relay and asks her animator at the moment of the reading, so a weight that
    /// changes over time can be followed.
    /// </summary>
    static Func<AnimationEvents, object?> Weight(AnimationLayerNames layer) => _ => She.EnemyAnimator.LayerWeight((int)layer);

    /// <summary>
    /// Null when there is no current clip, which is why the `Voice` rows read `Said()?.Name`. Rows
    /// in `Looks` compare the clip itself with a field of the relay.
    /// </summary>
    static AudioClip? Said() => She.lipSyncReference.Current;
}
