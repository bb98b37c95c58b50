namespace Content.HouseParts;

/// <summary>
/// The face of a wall as seen from a room.
/// Its local x axis points to the right of somebody standing with their back to it.
/// </summary>
/// <param name="Side">The side of the room that the wall is on.</param>
sealed record Wall(RoomPlan Room, double Side)
{
    public double Yaw => (Side + 180) % 360;
    public bool RunsNorth => Side is Compass.East or Compass.West;

    /// <summary>Position of the face: x for walls that run north, z for the others.</summary>
    public double Face =>
        Side switch
        {
            Compass.West => Room.InnerWest,
            Compass.East => Room.InnerEast,
            Compass.South => Room.InnerSouth,
            _ => Room.InnerNorth,
        };

    public double Middle => RunsNorth ? (Room.InnerSouth + Room.InnerNorth) / 2 : (Room.InnerWest + Room.InnerEast) / 2;
    public double Length => RunsNorth ? Room.InnerNorth - Room.InnerSouth : Room.InnerEast - Room.InnerWest;

    /// <summary>Distance from the face to the wall's centre line.</summary>
    public double Depth =>
        Math.Abs(
            Face
                - Side switch
                {
                    Compass.West => Room.West,
                    Compass.East => Room.East,
                    Compass.South => Room.South,
                    _ => Room.North,
                }
        );

    /// <summary>Converts a position along the wall from the plan's x or z to the wall's local x.</summary>
    public double Own(double along) => (along - Middle) * (Side is Compass.South or Compass.East ? 1 : -1);

    public (double X, double Z) At(double along, double away = 0)
    {
        var inward = Face + (Side is Compass.West or Compass.South ? away : -away);
        return RunsNorth ? (inward, along) : (along, inward);
    }

    public bool Has(Storey storey, double x, double z, double width) =>
        storey == Room.Storey
        && (
            RunsNorth
                ? Math.Abs(x - Face) < 0.25 && z - width / 2 > Room.South && z + width / 2 < Room.North
                : Math.Abs(z - Face) < 0.25 && x - width / 2 > Room.West && x + width / 2 < Room.East
        );
}
