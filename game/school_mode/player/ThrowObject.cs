using badStundent;
using static badStundent.InSchool;

/// <summary>The player's throwing hand. It shows what he is carrying, aims straight ahead, and throws.</summary>
public partial class ThrowObject : Component
{
    [Required]
    public SceneObject throwPoint = null!;

    [Required]
    public Animator animator = null!;

    /// <summary>Shows a model of the item that he is carrying.</summary>
    [Required]
    public SceneObject handObject = null!;

    [Required]
    public Camera eye = null!;

    public float throwForce = 15,
        throwAngle = 45;

    /// <summary>The layers of everything that a throw can be aimed at, and the layers of the people among them.</summary>
    public int targets,
        people;

    public PickableTypes currentPickable;

    /// <summary>The real item that he is carrying, which flies when he throws it.</summary>
    [Fresh]
    public SceneObject? throwablePrefab;

    [Fresh]
    public PickableItemNew? pickableItemNew;

    /// <summary>The body of the person whom he is aiming at.</summary>
    Collider? meant;

    public SceneObject? Meant => meant?.Object;

    public bool IsHolding => handObject.Active;

    /// <summary>True if a throw would hit the teacher now, and nobody on the way to her.</summary>
    public bool IsAimingAtHer => IsHolding && Get<ThrowArc>()!.EndsOn?.Tag == TeacherTag;

    /// <summary>The point that a throw is aimed at.</summary>
    public Vector3 Target { get; private set; }

    /// <summary>The speed of a throw in metres per second, for an item of the usual weight.</summary>
    public float Force => HeldGun?.Speed ?? (Hub.isBossModeStart ? 12 : throwForce);

    /// <summary>The velocity at which the item would leave his hand if he threw it now.</summary>
    public Vector3 Launch => Lobbed(throwPoint.Forward, throwAngle, throwPoint.Up) * Force;

    public void SetThrowablePrefab(PickableItemNew item)
    {
        isFiring = false;
        pickableItemNew = item;
        throwablePrefab = item.Thing;
        currentPickable = item.itemType == PickableTypes.Tutorial ? PickableTypes.Burger : item.itemType;
        handObject.Get<Model>()!.Mesh = item.Thing.Get<Model>()!.Mesh;
        handObject.LocalScale = item.Thing.LocalScale;
    }

    public void ActivateHandObject() => Show(true);

    public void DeActivateHandObject() => Show(false);

    void Show(bool holds)
    {
        handObject.Active = holds;
        animator.Set("Itempickup", holds);
    }

    public void SetPickableToNull() => currentPickable = PickableTypes.None;

    /// <summary>Called when a device has taken the item that he was carrying.</summary>
    public void UseUp()
    {
        PaidItem.Use();
        pickableItemNew!.PutAway();
        EmptyHand();
        throwablePrefab = null;
        pickableItemNew = null;
        ObjectPicker.instance!.ResetState();
    }

    void EmptyHand()
    {
        isFiring = false;
        DeActivateHandObject();
        SetPickableToNull();
        Ui.controls.ThrowBtn(false);
        Ui.controls.EnableSlapButton();
    }

    public void Throw()
    {
        if (!IsHolding || Hub.isPlayerCaught)
            return;
        var promised = Get<DrawProjection>() is { } dots && dots.Promise == DrawProjection.Hits ? dots.MayHit[^1] : null;
        var isForHer = Meant == Hub.teacher;
        var thrown = LetFly();
        ObjectPicker.instance!.ThrowItem();
        ThrowItem(thrown.Get<Body>()!);
        if (thrown.Get<PickableItem>() is { } item)
            (item.meantFor, item.isForHer) = (promised, isForHer);
        if (promised?.Get<Agent>() is { } legs)
            Run(KeepPromise(thrown.Get<Body>()!, legs));
    }

    /// <summary>Green dots have promised a hit. So if the person turns or stops while the thing is in the air, it follows.</summary>
    static IEnumerator<Wait> KeepPromise(Body missile, Agent legs)
    {
        const float Near = 0.4f;
        var body = legs.Get<CapsuleCollider>()!;
        var pace = (missile.Velocity with { Y = 0 }).Length();
        var lands = Time.Now + Vector3.Distance(missile.Position, legs.Position) / pace;
        while (Time.Now < lands && missile.Exists() && legs.Exists())
        {
            var left = (body.WorldBounds.Center - missile.Position) with { Y = 0 };
            if (left.Length() < Near)
                yield break;
            var way = left + (legs.Velocity with { Y = 0 }) * (left.Length() / pace);
            missile.Velocity = Vector3.Normalize(way) * pace + new Vector3(0, missile.Velocity.Y, 0);
            yield return Wait.NextFrame;
        }
    }

    /// <summary>Replaces the model in his hand with the real item, ready to fly.</summary>
    SceneObject LetFly()
    {
        PaidItem.Use();
        var thrown = throwablePrefab!;
        EmptyHand();
        animator.Trigger("Throw");
        Object.TurnTo(Hub.playerCam.Angles.Y, 0.1f);
        Board.genericAudioSource.PlayOnce(Board.throwSound);
        Hub.isObjectThrownByPlayer = true;
        Later(nameof(DisableCheck), 0.75f);

        thrown.Detach();
        thrown.MoveTo(throwPoint.Position, throwPoint.Rotation * Turn.Of(pickableItemNew!.fliesTipped, 0));
        thrown.Position -= Vector3.Transform(thrown.Get<BoxCollider>()!.Center * thrown.LocalScale, thrown.Rotation);
        thrown.Active = true;
        Announce(thrown);
        if (pickableItemNew.trailRenderer is { } trail)
        {
            trail.Active = true;
            Hub.After(0.5f, () => trail.Switch(false));
        }
        return thrown;
    }

    /// <summary>Shows the flight from the side if the item is sure to hit somebody and will have a special effect.</summary>
    void Announce(SceneObject missile)
    {
        if (Get<ThrowArc>()!.EndsOn is not { } victim || IsBossFight)
            return;
        if (
            missile.Get<PickableItem>()?.HasEffectOn(victim)
            ?? missile.Get<PickableItemMiniGame>()!.IsWorthALook && victim.Tag == TeacherTag
        )
            Hub.closeUp.OfThrow(victim, missile, seconds: 0.15f + Vector3.Distance(victim.Position, Position) / Force);
    }

    public void ThrowItem(Body body)
    {
        body.IsFixed = false;
        body.Velocity = default;
        body.Push(Launch, PushKind.Impulse);
        body.Spin = pickableItemNew!.fliesTipped == 0 ? throwPoint.Right * 9 : default;
        if (body.Get<DustbinThrow>() is { } bin)
        {
            body.Spin = new(Chance.Between(-10f, 10f), Chance.Between(-5f, 5f), Chance.Between(-10f, 10f));
            bin.Later(nameof(bin.ShowTrash), 1.8f);
            bin.Later(nameof(bin.SpawnTrash), 1.8f);
        }
        Ui.offers.VGPUsed = false;
    }

    void DisableCheck() => Hub.isObjectThrownByPlayer = false;

    // -- aiming

    protected override void OnLateFrame()
    {
        Get<ThrowArc>()!.Projection(IsHolding && !isFiring && Ui.hud.ActiveInScene && !IsFilming);
        if (!IsHolding)
            return;
        throwPoint.Position = Position + Vector3.Transform(new(0.18f, 1, 0.05f), Turn.Yaw(Hub.playerCam.Angles.Y));
        Target = StraightAhead();
        var way = Target - throwPoint.Position;
        throwPoint.Rotation = Turn.Of(-Elevation(new Vector2(way.X, way.Z).Length(), way.Y), Turn.PitchYaw(way).Yaw);
    }

    /// <summary>Returns a point straight ahead. If nobody is under the crosshair, a person right beside it becomes the target.</summary>
    Vector3 StraightAhead()
    {
        const float Farthest = 11,
            Grace = 0.25f;
        var ahead = eye.Object.Forward;
        var from = eye.Position + ahead * (Vector3.Dot(throwPoint.Position - eye.Position, ahead) + 0.1f);
        var reach = Physics.Ray(from, ahead, Farthest, targets)?.Distance ?? Farthest;
        var seen =
            Physics.Ray(from, ahead, reach, people)
            ?? StillMeant(from, ahead, reach)
            ?? Physics.SphereSweep(from, Grace, ahead, reach, people);
        meant = seen?.Collider;
        if (seen is not { } somebody)
            return from + ahead * MathF.Max(reach, 0.6f);
        var body = somebody.Collider.WorldBounds;
        var legs = somebody.Collider.InParents<Agent>();
        var walks = legs == null ? default : legs.PlaceAfter(legs.Velocity.Length() * somebody.Distance / Force) - legs.Position;
        return body.Center with
            {
                // An item that sticks to a face has to be aimed at the face.
                Y =
                    throwablePrefab!.Get<PickableItem>()?.HasEffectOn(somebody.Object) == true
                        ? body.Max.Y - 0.3f
                        : Math.Clamp(somebody.Point.Y, body.Center.Y, body.Max.Y - 0.2f),
            } + walks;
    }

    /// <summary>Returns the person whom he was aiming at, if that person has only just walked out from under the crosshair.
    /// Otherwise a throw would miss although the player saw that it would hit, because his hand is slower than his eye.
    /// In the levels this is only for the person with the arrow, because there he also throws at the floor right beside people.</summary>
    RayHit? StillMeant(Vector3 from, Vector3 ahead, float reach)
    {
        const float Keeps = 0.6f;
        if (meant is not { IsRunning: true } body || !IsMiniGame && body.Object != badStundent.HintManager.instance?.Victim)
            return null;
        var bounds = body.WorldBounds;
        var away = Vector3.Dot(bounds.Center - from, ahead);
        var beside = from + ahead * away;
        return away > 0 && away < reach && Vector3.Distance(beside, Vector3.Clamp(beside, bounds.Min, bounds.Max)) < Keeps
            ? new(body, beside, -ahead, away)
            : null;
    }

    /// <summary>Returns the angle above the horizontal for the flatter of the two arcs that reach the target,
    /// or 45 if none does.</summary>
    float Elevation(float away, float up)
    {
        float gravity = -Physics.Gravity.Y,
            speed2 = Force * Force;
        var room = speed2 * speed2 - gravity * (gravity * away * away + 2 * up * speed2);
        return room < 0 ? 45 : float.RadiansToDegrees(MathF.Atan2(speed2 - MathF.Sqrt(room), gravity * away));
    }
}
