using Gloomhall_5;
using static InLevel;

/// <summary>A place to hide in, with an eye of its own that peeps out.</summary>
public class HidingSpot : Component
{
    /// <summary>Where the player comes out.</summary>
    [Required]
    public SceneObject spawnPoint = null!;

    [Required]
    public Camera hidingCamera = null!;

    /// <summary>Degrees for the pointer's way, and how far to each side.</summary>
    public float rotationSpeed = 3,
        maxRotationAngle = 45;

    public float currentRotationY;

    /// <summary>What he looks at to hide there.</summary>
    public SceneObject? thing;

    /// <summary>Its doors, if it is one that things are kept in.</summary>
    public ClosetDoorsOpen? closet;

    /// <summary>Heard as he comes out, and as he has slipped in.</summary>
    public AudioClip? openSound,
        closeSound;

    /// <summary>Where he is then, so that an instruction can say "Hide" before it.</summary>
    public string called = "";

    public SceneObject? SpawnPoint => spawnPoint;
    public Camera? HidingCamera => hidingCamera;

    static readonly List<HidingSpot> all = [];

    readonly List<ItemCollection> kept = [];
    bool isUnsearched;

    /// <summary>What was locked he wants to look into first, and what lies in there he wants to find.</summary>
    public bool IsFree
    {
        get
        {
            isUnsearched &= closet is { isDoorOpen: false };
            return !isUnsearched && !kept.Exists(item => item.Exists() && !item.IsCarried) && SentFor == null;
        }
    }

    /// <summary>What he has come for, if it lies in there.</summary>
    SceneObject? SentFor =>
        FootstepsGuideManager.instance?.NextTarget is { } next
        && next.Exists()
        && closet?.Get<BoxCollider>() is { WorldBounds: var inside }
        && inside.Contains(next.Position)
            ? next
            : null;

    /// <summary>Looking into the open wardrobe is enough to take it.</summary>
    public ItemCollection? Offers =>
        closet is { isDoorOpen: true } && SentFor is { ActiveInScene: true } thing ? thing.Get<ItemCollection>() : null;

    protected override void OnEnabled() => all.Add(this);

    protected override void OnDisabled() => all.Remove(this);

    /// <summary>The one that this thing is, or is a part of.</summary>
    public static HidingSpot? At(SceneObject seen)
    {
        foreach (var spot in all)
            if (spot.thing.Exists() && seen.IsInside(spot.thing))
                return spot;
        return null;
    }

    /// <summary>He stands before it.</summary>
    public void LookInside()
    {
        isUnsearched |= closet is { ChockeyLocked_: true };
        kept.Clear();
        if (closet?.Get<BoxCollider>() is { WorldBounds: var inside })
            kept.AddRange(World.FindAll<ItemCollection>().Where(item => inside.Contains(item.Position)));
    }

    public void ShutDoors()
    {
        if (closet is { isDoorOpen: true })
            closet.OpenCloseDoor();
        else
            Sounds(closeSound);
    }

    public void Sounds(AudioClip? doors)
    {
        if (doors != null)
            Hub.soundManager.PlaySingle(doors, 1);
    }

    /// <summary>The one that he reaches first on foot, if it is no further than so many metres. It looks for a way to each, so ask when a step begins, not in each frame.</summary>
    public static HidingSpot? Nearest(Vector3 from, float within = float.MaxValue)
    {
        var corners = new List<Vector3>();
        return World
            .FindAll<HidingSpot>()
            .Select(spot => (Spot: spot, Metres: Navigation.Path(from, spot.Exit, corners) ? Navigation.Length(corners) : float.MaxValue))
            .Where(way => way.Metres <= within)
            .DefaultIfEmpty()
            .MinBy(way => way.Metres)
            .Spot;
    }

    Vector3 Exit => spawnPoint.Position;

    protected override void OnWake() => hidingCamera.Object.Active = false;

    protected override void OnFrame()
    {
        if (!hidingCamera.Object.Active)
            return;
        currentRotationY = Math.Clamp(
            currentRotationY + Input.PointerMove.X * Pointer.UnitsPerPixel * rotationSpeed,
            -maxRotationAngle,
            maxRotationAngle
        );
        hidingCamera.Object.LocalRotation = Turn.Yaw(currentRotationY);
    }
}
