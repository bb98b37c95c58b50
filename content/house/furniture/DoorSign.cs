namespace Content.HouseParts;

/// <summary>One of the <see cref="DoorSigns"/>: it knows which room it names, and where its two ends are.</summary>
sealed class DoorSign : Component
{
    /// <summary>The room's name within a sentence, such as "the study".</summary>
    public string Room = "";

    public Vector3 NearEnd => End(DoorSigns.Bracket);
    public Vector3 FarEnd => End(DoorSigns.Bracket + DoorSigns.Width);

    Vector3 End(double away) => Object.ToWorldPoint(new(0, (float)(DoorSigns.Height / 2), (float)away));
}
