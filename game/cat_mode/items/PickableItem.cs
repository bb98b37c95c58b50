using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Something that the cat can carry in its mouth and throw. China that shatters is gone, unless it was the last piece.</summary>
public class PickableItem : Component
{
    const float ThrowSpeed = 8,
        ClearOfTheEye = 0.06f,
        ComesBackAfter = 9,
        ShardsStay = 20;

    /// <summary>How many seconds of the throw are shown again in the film of a hit.</summary>
    public const float FilmedFlight = 0.4f;

    public static readonly Color Aimed = "FFE07A",
        Hinted = "7CF5C8";

    public ItemsEnums itemName;

    /// <summary>The item can be taken only while this object is active.</summary>
    public SceneObject? dependencyItemToCheck;

    /// <summary>The pieces that the item breaks into. Each piece with a body flies off on its own.</summary>
    public SceneObject? shards;

    /// <summary>What stays on her head after the item has hit her.</summary>
    public Mesh? leftOnHer;

    /// <summary>What stays on the dog's head after the item has hit it; null if that is the same as on hers.</summary>
    public Mesh? leftOnDog;

    /// <summary>If this item is the hair dryer: the hot air that comes out.</summary>
    public SceneObject? gust;

    /// <summary>A sparkle that sets the item apart from merely decorative china until the cat has found it.</summary>
    public SceneObject? glint;

    public AudioClip? breakSound,
        knockSound;

    /// <summary>How the item is carried in the mouth, and how large it is drawn there:
    /// smaller, so that it doesn't poke through walls.</summary>
    public Vector3 position,
        rotation;
    public float carriedSize = 0.45f;

    /// <summary>How fast the shards fly, and how much of that speed they get along each axis.</summary>
    public float scatterForce = 2.2f;
    public Vector3 scatterRange = Vector3.One;

    public bool isDog,
        isAbility,
        isThrownByPlayer,
        broken;

    [Required]
    public Body body = null!;

    [Required]
    public Collider parentColliders = null!;

    [Required]
    public Model parentRenderer = null!;

    SceneObject? originalParent;
    Vector3 scaleBeforePick;
    (Vector3 Position, Quaternion Rotation) home;

    public bool isBreakable => itemName is ItemsEnums.Plate or ItemsEnums.Mug or ItemsEnums.Glass or ItemsEnums.Pot or ItemsEnums.Vase;

    public bool IsAimedAt
    {
        get;
        set
        {
            field = value;
            Glow();
        }
    }

    public bool IsHinted
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Glow();
        }
    }

    /// <summary>True while the cat can't take the item, because it is in the washing or in the strongbox.</summary>
    public bool IsShutAway => !parentColliders.Enabled;

    protected override void OnStart()
    {
        IsHinted |= itemName == ItemsEnums.Tutorial;
        if (originalParent == null)
            Settle();
    }

    /// <summary>Remembers the item's current position, because that is where it will reappear.</summary>
    public void Settle()
    {
        originalParent = Object.Parent;
        home = (Position, Rotation);
    }

    void Glow()
    {
        var outline =
            IsAimedAt && CanPickUp() ? Aimed
            : IsHinted ? Hinted
            : Color.Clear;
        // Outlines all models of the item, because the dog's face is a separate one.
        foreach (var model in parentRenderer.Object.AllInChildren<Model>())
            model.Highlight = outline;
    }

    public bool CanPickUp() => dependencyItemToCheck is not { Active: false } && !isThrownByPlayer;

    public void PickUpItem(SceneObject mouth)
    {
        Report(isDog ? "PlayerActivity:DogPicked" : "PlayerActivity:CollectItem");
        CancelAll();
        if (isDog)
            Dog.Carried();
        Get<HintMark>()?.Hide();
        IsHinted = false;
        glint.Switch(false);
        Hold(true);
        scaleBeforePick = Object.LocalScale;
        Object.SetParent(mouth, keepWorldPose: false);
        Object.LocalPosition = position;
        Object.LocalAngles = rotation;
        Object.LocalScale = new(carriedSize);
        Show(Constant.LAYER.PLAYER);
    }

    public void DropItem(Vector3 from, Vector3 direction)
    {
        Report(isDog ? "PlayerActivity:DogDropped" : "PlayerActivity:ThrowItem");
        // The item isn't put back among the things of its task, because it could then be removed together with them.
        Object.SetParent(null);
        ResetScale();
        Position += from - parentColliders.WorldBounds.Center;
        Hold(false);
        // Until it lands, the item passes through the cat.
        Show(Constant.LAYER.ITEMS);
        isThrownByPlayer = true;
        body.Velocity = Vector3.Normalize(direction + Vector3.UnitY * 0.3f) * ThrowSpeed;
        body.Spin = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, direction)) * Chance.Between(5f, 10f);
        Later(nameof(Land), 3);
        if (isDog)
        {
            Dog.Thrown(direction);
            return;
        }
        // Hidden at first, because it starts right at the cat's eye, where the player would see it from the inside.
        parentRenderer.Enabled = false;
        Later(nameof(ComeInSight), ClearOfTheEye);
        ThisLevel.Count(TaskKind.Throw, itemName);
    }

    void ComeInSight() => parentRenderer.Enabled = true;

    public void ResetScale() => Object.LocalScale = scaleBeforePick;

    /// <summary>Fixes the item where it is, so that nothing can touch it, or releases it.</summary>
    public void Hold(bool isHeld)
    {
        body.Velocity = body.Spin = default;
        body.IsFixed = isHeld;
        parentColliders.Enabled = !isHeld;
    }

    /// <summary>Puts the item on a layer. In the cat's mouth, that is the cat's own layer, which films don't show.</summary>
    void Show(string layer)
    {
        Object.Layer = Layers.Number(layer);
        foreach (var model in Object.AllInChildren<Model>().Where(model => shards == null || !model.Object.IsInside(shards)))
            model.Object.Layer = Object.Layer;
    }

    /// <summary>Blows a puff of hot air to where the cat is looking.</summary>
    public void Blow()
    {
        var way = Cat.Head.Position + Cat.Head.Forward * BurstBallon.HotAirAhead - gust!.Position;
        // The puff flies upwards from its object.
        gust.Rotation = Turn.Towards(way) * Turn.Of(90, 0);
        gust.Active = false;
        gust.Active = true;
    }

    // -- where an item lands

    protected override void Collided(Collision collision)
    {
        if (!isThrownByPlayer)
        {
            if (collision.Speed < 1.2f || body.IsFixed)
                return;
            Board.PlayAt(knockSound, Position, 0.6f);
            LookAfter();
            return;
        }
        ComeInSight();
        var hitsHer = collision.Other.Tag == TeacherTag && !isDog;
        var isFilmed = false;
        if (Get<PowerupTrigger>() is { } powerUp)
            powerUp.Lands(onHer: collision.Other.InParents<AiLocomotion>() != null);
        else if (hitsHer)
            isFilmed = Teacher.HitBy(this);
        if (collision.Other.Tag == DogTag)
            Dog.KnockOver(this);
        if (shards != null)
            Shatter(collision.Point + collision.Normal * 0.1f, isFilmed);
        else
            Board.PlayAt(knockSound, Position);
        Land();
    }

    public void Land()
    {
        Cancel(nameof(Land));
        isThrownByPlayer = false;
        Show(Constant.LAYER.INTERACTABLE);
        ThisLevel.EndIfDone();
        LookAfter();
    }

    void LookAfter()
    {
        Cancel(nameof(ComeBack));
        // After a while, things come back to where they were. A torn book doesn't.
        if (!isDog && !isAbility && (isBreakable || !broken))
            Later(nameof(ComeBack), ComesBackAfter);
    }

    void Shatter(Vector3 at, bool isFilmed)
    {
        broken = true;
        Object.Active = false;
        if (isFilmed)
            Later(nameof(ScatterOnHerHead), FilmedFlight);
        else
            ScatterItem(at);
        if (!isBreakable)
            return;
        Dog.HearsCrash(at);
        Teacher.HearsCrash();
    }

    void ScatterOnHerHead() => ScatterItem(Teacher.face.Position + Vector3.UnitY * 0.25f);

    void ScatterItem(Vector3 at)
    {
        Board.Play(breakSound);
        var pieces = shards!.Clone(position: at);
        pieces.Active = true;
        foreach (var piece in pieces.AllInChildren<Body>())
        {
            piece.Position = at + Chance.InSphere(0.05f);
            piece.Velocity = Chance.InSphere(scatterForce) * scatterRange + Vector3.UnitY * (scatterForce * 0.6f);
            piece.Spin = Chance.InSphere(14);
        }
        pieces.Destroy(ShardsStay);
    }

    /// <summary>Brings back the item if it is out of the cat's reach, or if
    /// it was her last china, so that the task can still be done.</summary>
    void ComeBack()
    {
        if (
            broken
                ? World.FindAll<PickableItem>().Exists(item => item.isBreakable && !item.broken)
                : Navigation.Nearest(Position, 1.2f) != null
        )
            return;
        broken = false;
        Object.SetParent(originalParent);
        Object.MoveTo(home.Position, home.Rotation);
        Hold(false);
        Object.Active = true;
        glint.Switch(true);
        Board.PlayAt(Board.poofSound, Position, 0.4f);
        if (ThisLevel.Current is { taskOnHint: true })
            Get<HintMark>()?.Show();
    }
}
