using Gloomhall_5;
using static InLevel;

/// <summary>A place to hide in, with a camera that peeps out.</summary>
public class HidingSpot : Component
{
    /// <summary>Where the player comes out.</summary>
    [Required]
    public SceneObject spawnPoint = null!;

    [Required]
    public Camera hidingCamera = null!;

    /// <summary>How fast the camera turns with the pointer, and how many degrees it can turn to each side.</summary>
    public float rotationSpeed = 3,
        maxRotationAngle = 45;

    public float currentRotationY;

    /// <summary>The object that the player must look at to hide here.</summary>
    public SceneObject? thing;

    /// <summary>The doors, if the place is a wardrobe or another piece of furniture with doors.</summary>
    public ClosetDoorsOpen? closet;

    /// <summary>Played when the player comes out, and once he is inside.</summary>
    public AudioClip? openSound,
        closeSound;

    /// <summary>True for a bush, into which the player can slip from any side.</summary>
    public bool isOpenAllRound;

    /// <summary>The words that name this place after "Hide" in an instruction.</summary>
    public string called = "";

    /// <summary>Directions to a place outdoors whose name doesn't say where it is.</summary>
    public string way = "";

    public SceneObject? SpawnPoint => spawnPoint;
    public Camera? HidingCamera => hidingCamera;

    static readonly List<HidingSpot> all = [];

    readonly List<ItemCollection> kept = [];
    bool isUnsearched;

    /// <summary>True if the player has to hide: the level tells him to, or the teacher is after him.
    /// At a hiding place, the use button then does nothing else.</summary>
    public static bool IsSought =>
        Hub.neighbourController.isAlert || Hub.levelSpawner.currentLevelObject.IfExists()?.Get<LevelSteps>() is { IsToHide: true };

    /// <summary>Whether the player can hide here. If the place was locked, he first gets a chance to look inside
    /// and, unless he has to hide, to take any item that it holds.</summary>
    public bool IsFree
    {
        get
        {
            isUnsearched &= closet is { isDoorOpen: false };
            return !isUnsearched && (IsSought || !kept.Exists(item => item.Exists() && !item.IsCarried) && SentFor == null);
        }
    }

    /// <summary>The object that the footsteps guide is leading him to, if it is in this hiding place.</summary>
    public SceneObject? SentFor =>
        FootstepsGuideManager.instance?.NextTarget is { } next
        && next.Exists()
        && closet?.Get<BoxCollider>() is { WorldBounds: var inside }
        && inside.Contains(next.Position)
            ? next
            : null;

    /// <summary>The item that he can take by looking into the open wardrobe: the one that he was sent for, or else any other.</summary>
    public ItemCollection? Offers =>
        closet is not { isDoorOpen: true } ? null
        : SentFor is { ActiveInScene: true } thing ? thing.Get<ItemCollection>()
        : kept.Find(static item => item is { IsDestroyed: false, IsCarried: false, isInteractable: true, Object.ActiveInScene: true });

    protected override void OnEnabled() => all.Add(this);

    protected override void OnDisabled() => all.Remove(this);

    /// <summary>Returns the hiding place that this object belongs to, or null.</summary>
    public static HidingSpot? At(SceneObject seen)
    {
        foreach (var spot in all)
            if (spot.thing.Exists() && seen.IsInside(spot.thing))
                return spot;
        return null;
    }

    /// <summary>Called when the player steps in front of the hiding place.</summary>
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

    /// <summary>Returns the hiding place with the shortest walk, if that is no longer than <paramref name="within"/> metres.
    /// Finding a path to each place is slow, so don't call this in each frame.</summary>
    public static HidingSpot? Nearest(Vector3 from, float within = float.MaxValue)
    {
        return World
            .FindAll<HidingSpot>()
            .Where(spot => spot.closet is not { ChockeyLocked_: true })
            .Select(spot => (Spot: spot, Metres: Navigation.Metres(from, spot.Exit)))
            .Where(way => way.Metres <= within)
            .DefaultIfEmpty()
            .MinBy(way => way.Metres)
            .Spot;
    }

    /// <summary>Fills a list with the player's way to the best hiding place nearby.
    /// Returns false if he is hidden, or if there is no hiding place.</summary>
    public static bool FindWay(List<Vector3> way)
    {
        const float Farthest = 20;
        return HideSystem.instance is not { isHidden: true }
            && (BeforeHer(Farthest) ?? Nearest(Player.Position, Farthest)) is { } near
            && Navigation.Path(Player.Position, near.Exit, way);
    }

    /// <summary>Whether the player is hidden, or could get to a hiding place before the teacher.</summary>
    public static bool IsNearerToHim =>
        HideSystem.instance is { isHidden: true }
        || all.Exists(static spot =>
            spot.closet is not { ChockeyLocked_: true }
            && Navigation.Metres(Hub.player!.Position, spot.Exit) < Navigation.Metres(Hub.neighbor.Position, spot.Exit)
        );

    /// <summary>Returns the nearest hiding place that he can reach unseen, or else the safest one; null if he would have to run into the
    /// teacher, or had better stay where he is. In a chase he isn't sent back if there is a place ahead of him, nor to one so near that
    /// she would still see him hide.</summary>
    /// <param name="within">How far he may go to get there unseen, in metres.</param>
    /// <param name="named">The place that he is heading for. He is sent elsewhere only if she gets in his way, or if he has turned away
    /// from it, so that it is further away than the way that he was told.</param>
    /// <param name="otherwise">How likely she is to see him if he does something else instead, from 0 to 1.</param>
    public static HidingSpot? BeforeHer(float within, HidingSpot? named = null, Route? told = null, float otherwise = 1)
    {
        // Few searches need more than the nearest places, and each way takes time to find.
        const int AtOnce = 10;
        const float Soon = 15;
        var his = Hub.player!.Position;
        var risk = Hub.neighbourController.isAlert ? 1 : MathF.Min(otherwise, HerWay.Risk([his], out _, staysFor: Soon));
        // Anyone who is sure to be seen may as well run.
        if (risk == 1)
            risk = float.PositiveInfinity;
        var places = all.Where(spot => spot.closet is not { ChockeyLocked_: true })
            .OrderBy(spot => spot == named ? 0 : Vector3.Distance(his, spot.Exit))
            .Chunk(AtOnce);
        // In a chase, a place that only a quick player gets into is better than none.
        bool[] isQuick = Hub.neighbourController.isAlert ? [false, true] : [true];
        return isQuick
            .SelectMany(quick => places.Select(near => BeforeHer(near, within, named, told, risk, quick)))
            .FirstOrDefault(spot => spot != null);
    }

    static HidingSpot? BeforeHer(HidingSpot[] near, float within, HidingSpot? named, Route? told, float least, bool isQuick)
    {
        const float ClearlySafer = 0.4f,
            FewSteps = 5,
            WorthTurningRound = 4,
            WorthTurningRoundInAChase = 12;
        var his = Hub.player!.Position;
        var isChased = Hub.neighbourController.isAlert;
        var barred = DoorManual.Barred();
        var ways =
            from spot in near
            let way = new List<Vector3>()
            where Navigation.Path(his, spot.Exit, way, barred) && !barred.Exists(door => door.IsCrossed(way))
            let metres = Navigation.Length(way)
            let isHeadedFor = spot == named && metres < told?.Metres + WorthTurningRound
            orderby isHeadedFor descending, metres + (isChased && IsBehindHim(way) ? WorthTurningRoundInAChase : 0)
            select (spot, way, metres, isHeadedFor);
        HidingSpot? safest = null;
        foreach (var (spot, way, metres, isHeadedFor) in ways)
        {
            // A few steps before it, nothing is better than to run on.
            if (isChased && isHeadedFor && metres < MathF.Min(FewSteps, Vector3.Distance(Hub.neighbor.Position, spot.Exit)))
                return spot;
            if (LeadsPastHer(way, isQuick || isHeadedFor))
                continue;
            // Unless she is after him already, he should also get there unseen.
            var risk =
                isChased ? 0
                : metres > within ? 1
                : HerWay.Risk(way, out _, hidesThere: true, isHeadedFor ? told!.SetsOutAfter : HerWay.Notices);
            // Anyone who is on his way to one place is sent to another only if it is clearly safer.
            if (risk > 0 && risk >= least)
                continue;
            (safest, least) = (spot, isHeadedFor ? risk - ClearlySafer : risk);
            if (least <= 0)
                return spot;
        }
        return safest;
    }

    static bool IsBehindHim(List<Vector3> way) => Vector3.Dot(way[1] - way[0], Hub.playerCam!.Forward with { Y = 0 }) < 0;

    /// <summary>Returns whether this route would bring the player close to the teacher, or to a place that she could reach first.
    /// In a chase, she mustn't be so near its end when he gets there that she would see him hide.</summary>
    /// <param name="isQuick">Whether closed doors don't keep him, nor does slipping in.</param>
    static bool LeadsPastHer(List<Vector3> way, bool isQuick)
    {
        // For each metre that he runs, he gains this much on her. While he opens a door or slips in, she comes this much nearer.
        const float TooNear = 3,
            Gains = 0.2f,
            LosesAtADoor = 5,
            LosesSlippingIn = 4;
        var hers = Hub.neighbor.Position;
        // She may be right behind him already, whichever way he goes.
        var tooNear = MathF.Min(TooNear, Vector3.Distance(hers, way[0]));
        var walked = 0f;
        for (var i = 1; i < way.Count; i++)
        {
            var nearest = Geometry.NearestOfSegment(hers, way[i - 1], way[i]);
            if (IsSheWithin(MathF.Max(tooNear, walked + Vector3.Distance(way[i - 1], nearest)), nearest))
                return true;
            walked += Vector3.Distance(way[i - 1], way[i]);
            if (IsSheWithin(walked, way[i]))
                return true;
        }
        if (!Hub.neighbourController.isAlert)
            return false;
        var loses = isQuick ? 0 : LosesSlippingIn + LosesAtADoor * DoorManual.Shut().Count(door => door.IsCrossed(way));
        return IsSheWithin(walked * (1 - Gains) + loses + NeighbourController.SeesWhereHeHides, way[^1]);

        // She may be close but behind a wall, and so have a long walk.
        bool IsSheWithin(float metres, Vector3 place) => Vector3.Distance(hers, place) < metres && Navigation.Metres(hers, place) < metres;
    }

    Vector3 Exit => spawnPoint.Position;

    /// <summary>Ends a way to a bush on the side from which the player comes, and turns its last steps towards the bush.
    /// Otherwise he would walk past the bush, and no longer see it.</summary>
    public void TurnTowards(List<Vector3> way)
    {
        const float TurnsAt = 2.5f,
            StopsAt = 1.5f,
            Stride = 0.2f;
        if (!isOpenAllRound || Vector3.Distance(way[^1], Position) > TurnsAt)
            return;
        var metres = Navigation.Length(way);
        while (metres > 0 && Vector3.Distance(Navigation.PointAt(way, metres), Position) < TurnsAt)
            metres -= Stride;
        Navigation.EndAt(way, MathF.Max(0, metres));
        way.Add(Position + StopsAt * Vector3.Normalize(way[^1] - Position));
    }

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
