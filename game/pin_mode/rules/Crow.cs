/*
 * Picks the nearest character in plain sight and hounds him for good. Each frame OnFrame turns the
 * crow the way it flies, looks for a victim while it has none, then shifts the Attack path along
 * with his head and pecks once close enough.
 */
namespace PullTheString;

/// <summary>Flutters about until it sees somebody, and never leaves his head again.</summary>
public sealed class Crow : Component
{
    public BirdAudioHandler Voice = null!;

    /// <summary>The crow's circling path around the victim's head.</summary>
    public UpdateNewWaypoints Attack = null!;

    Actor? victim;
    /// <summary>
    /// Where the path was last centred. It starts at zero, so the first shift is the head's whole
    /// position and later ones only its movement.
    /// </summary>
    Vector3 roundAt;
    float seenAtX;

    public bool IsLooking => victim?.HasSuffered(Mishap.Pecked) != true;

    protected override void OnFrame()
    {
        // Tiny moves keep the old facing; a sign of 0 would flatten the crow to no width.
        if (MathF.Abs(Position.X - seenAtX) > 0.01f)
            Object.LocalScale = new(MathF.Sign(Position.X - seenAtX), 1, 1);
        seenAtX = Position.X;
        // Spot is asked each frame until it finds somebody, so this block runs once.
        if (victim == null && (victim = Spot()) != null)
        {
            Get<GenericWaypoint>()!.movetime = 0.3f;
            Attack.Object.Active = true;
            Every(nameof(Caw), 0, 1.6f);
        }
        if (victim == null)
            return;
        var head = HeadOf(victim);
        // Once the crow has struck, it stays above the face.
        var round = IsLooking ? head : head + new Vector3(0, 0.28f, 0);
        foreach (var turn in Attack.children)
            turn.transform.LocalPosition += round - roundAt;
        roundAt = round;
        // Repeats every frame while near, but Suffer ignores a mishap already suffered.
        if (Vector3.Distance(Position, head) < 0.7f)
            victim.Suffer(Mishap.Pecked);
    }

    Actor? Spot()
    {
        Actor? nearest = null;
        foreach (var actor in InParents<Referee>()!.Cast)
        {
            var way = HeadOf(actor) - Position;
            // A null ray result means no ground blocks the line to the head.
            if (
                Physics.Ray(Position, way, way.Length(), 1 << PinLayers.Ground) == null
                && (nearest == null || way.Length() < Vector3.Distance(HeadOf(nearest), Position))
            )
                nearest = actor;
        }
        return nearest;
    }

    static Vector3 HeadOf(Actor actor) => actor.Position + new Vector3(0, actor.IsChild ? 1.5f : 1.95f, 0);

    void Caw()
    {
        if (PreferenceHandler.IsSoundOn && !InParents<Referee>()!.IsOver)
            Voice.PlaySound();
    }
}
