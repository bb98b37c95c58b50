using static CentralVariables;

/// <summary>The neighbour's reach: a thief within it is caught, unless a wall or a door is between them.</summary>
public class Neighbor : Component
{
    /// Walls and everything built into them, doors, and the bars of the fence.
    /// She reaches through anything else, such as the volume around a gift box.
    static int Barriers => Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR, Constant.LAYER.SEENTHROUGH);

    [Required]
    public SceneObject raycastPoint = null!;

    protected override void ContactBegan(Collider other) => Grab(other);

    /// Checked in every step, because a door between them may open while both are standing at it.
    protected override void ContactStays(Collider other) => Grab(other);

    void Grab(Collider other)
    {
        if (other.Tag != Constant.TAG.PlayerTrigger || GameManagerMultiplayer.Instance is not { IsInPlay: true } match)
            return;
        var way = other.Position - raycastPoint.Position;
        if (Physics.Ray(raycastPoint.Position, way, way.Length(), Barriers) == null)
            match.MissionComplete(MP_MODE.Neighbor, Mission_State.Caught);
    }
}
