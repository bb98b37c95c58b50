using static InLevel;

/// The camera angles that her clips use, above all when she catches the player.
public partial class AnimationEvents
{
    /// <summary>One camera angle. `Rig` turns the rig that carries the camera around her. Null leaves a value unchanged.</summary>
    readonly record struct Shot(Vector3 Rig, Vector3? Position, Vector3 Angles, float? FieldOfView = null)
    {
        public void Apply(SceneObject? camera)
        {
            if (!camera.Exists())
                return;
            if (camera.Parent is { } rig)
                rig.LocalAngles = Rig;
            if (Position is { } place)
                camera.LocalPosition = place;
            camera.LocalAngles = Angles;
            if (FieldOfView is { } view && camera.Get<Camera>() is { } lens)
                lens.FieldOfView = view;
        }
    }

    static readonly Shot smokeFromEars = new(new(0, 180, 0), new(-0.176f, 1.93f, -2.0123f), new(17.8f, 6, 0)),
        busted = new(new(0, 180, 0), new(0.059f, 1.13f, -0.983f), Vector3.Zero, 43.5f),
        bustedStanding = new(new(0, 180, 0), new(0.073f, 1.317f, -1.43f), new(0.781f, 0, -0.103f), 43.5f),
        fromAbove = new(new(0, -140, 0), null, new(24, 0, 0)),
        fromTheSide = new(new(0, 223, 0), new(0.087f, 1.877f, -1.74f), new(18.4f, 0, 0)),
        atThePlug = new(new(0, 180, 0), new(0.067f, 0.289f, -1.017f), new(-9.8f, 0, 0)),
        opening = new(new(0, -152, 0), new(0.03f, 1.492f, -1.915f), new(7.155f, 0, 0));

    static SceneObject? ReactionCamera => Teacher.cameraForFullScreenReaction;

    public void SmokeFromEarCameraAngle() => smokeFromEars.Apply(Teacher.secondaryCamera);

    public void BustedCameraAngle() => busted.Apply(ReactionCamera);

    public void BustedCameraAngleWhileStand() => bustedStanding.Apply(ReactionCamera);

    public void ChangeCameraAngle() => fromAbove.Apply(ReactionCamera);

    public void ChangeCameraAngleInAnimation() => fromTheSide.Apply(ReactionCamera);

    public void StartCinematicCameraAngleChange() => opening.Apply(ReactionCamera);

    /// <summary>Switches to the camera angle for her electric shock at a plug.
    /// Remembers the previous angle for <see cref="ReturnToOrignalPosition"/>.</summary>
    public void ChangeCameraAngleDuringPlug()
    {
        if (ReactionCamera is not { Parent: { } rig } camera)
            return;
        childlocalposition = camera.LocalPosition;
        childlocalrotation = camera.LocalAngles;
        parentlocalrotation = rig.LocalAngles;
        atThePlug.Apply(camera);
    }

    public void ReturnToOrignalPosition() => new Shot(parentlocalrotation, childlocalposition, childlocalrotation).Apply(ReactionCamera);

    public void SetCamera()
    {
        if (neighbor.Get<WayPointMovement>()?.SecondaryCamera is { } rig)
            rig.LocalAngles = new(0, -43.94f, 0);
    }

    public void CameraShake(float power)
    {
        if (ReactionCamera is { } camera)
            Tween.ShakeRotation(camera, new(power), new() { Time = 1 });
    }

    public void RotateAfterDrumBlast()
    {
        Tween.Rotate(neighbor, neighbor.Angles with { Y = 155.66f });
        if (endCinematicCamera is not { } camera)
            return;
        Tween.Rotate(camera, camera.Angles with { X = 37.56f });
        Tween.Move(camera, camera.LocalPosition with { Y = 1.37f, Z = -0.7f }, new() { Local = true });
    }

    // -- the level is lost

    /// <summary>The player's own view goes dark, and her face fills the screen.</summary>
    public void EnableCameraFail()
    {
        if (IsSingle && Hub.playerCam?.Get<Camera>() is { } eye)
            eye.Far = 1;
        MoveToFreeSpace(neighbor);
        FailCamera.Switch(true);
    }

    /// <summary>
    /// Turns her, or moves her a step, so that she has room to hold him up at arm's length. Otherwise he
    /// might hang inside a wardrobe or a bush, or a door post might hide them both. The cut hides her step.
    /// </summary>
    static void MoveToFreeSpace(SceneObject she)
    {
        const float Step = 1.1f;
        if (TurnsToFreeSpace(she, she.Position, seenFromBeside: true))
            return;
        foreach (var way in (ReadOnlySpan<int>)[180, 0, 90, -90])
            if (
                Navigation.Nearest(she.Position + Vector3.Transform(new(0, 0, Step), she.Rotation * Turn.Yaw(way)), 0.2f) is { } place
                && TurnsToFreeSpace(she, place, seenFromBeside: true)
            )
                return;
        TurnsToFreeSpace(she, she.Position, seenFromBeside: false);
    }

    static bool TurnsToFreeSpace(SceneObject she, Vector3 place, bool seenFromBeside)
    {
        const float ArmsLength = 0.95f,
            Child = 0.3f,
            Beside = 62,
            ForTheLens = 1.7f;
        var solid = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER, Constant.LAYER.PLAYERNOTVISIBLELAYER);
        var facing = she.Angles.Y;
        // Foliage has no collider, because people walk through it, so it is checked separately.
        var leaves = new Sightlines();
        leaves.Gather(place, reach: 2, solid, ignores: model => model.Object.IsInside(she));
        if (IsOvergrown(0, 0))
            return false;
        foreach (var aside in (ReadOnlySpan<int>)[0, 30, -30, 60, -60, 90, -90, 120, -120, 150, -150, 180])
        {
            var yaw = facing + aside;
            if (!IsFree(yaw, 0.75f, ArmsLength) || !IsFree(yaw, 1.35f, ArmsLength))
                continue;
            if (IsOvergrown(yaw, ArmsLength))
                continue;
            if (seenFromBeside && !IsFree(yaw + Beside, 1.35f, ForTheLens) && !IsFree(yaw - Beside, 1.35f, ForTheLens))
                continue;
            she.MoveTo(place, Turn.Yaw(yaw));
            return true;
        }
        return false;

        bool IsFree(float yaw, float height, float metres) =>
            Physics.SphereSweep(place + new Vector3(0, height, 0), Child, Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)), metres, solid)
                is not { } hit
            || hit.Object.Tag == Constant.TAG.PLAYER
            || hit.Object.IsInside(she);

        bool IsOvergrown(float yaw, float metres)
        {
            var ground = place + Vector3.Transform(new(0, 0, metres), Turn.Yaw(yaw));
            foreach (var edge in (ReadOnlySpan<Vector3>)[default, new(Child, 0, 0), new(-Child, 0, 0), new(0, 0, Child), new(0, 0, -Child)])
                if (!leaves.IsFree(ground + edge + new Vector3(0, 0.15f, 0), ground + edge + new Vector3(0, 1.6f, 0)))
                    return true;
            return false;
        }
    }

    public void DisableCameraFail() => FailCamera.Switch(false);

    SceneObject? FailCamera => cameraForLevelFail.ElementAtOrDefault(ChosenChild.Index);
}
