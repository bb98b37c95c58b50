namespace Content.School;

/// <summary>Makes a thing appear somewhere else on its wearer at first, and fly from there to its own place.</summary>
sealed class ComesFrom : Component
{
    /// <summary>Where the thing starts, relative to its wearer's feet.</summary>
    public Vector3 Start;

    public float Waits,
        Seconds,
        Arc;

    Vector3 home;
    Quaternion turn;
    float began;

    protected override void OnWake()
    {
        home = Object.LocalPosition;
        turn = Object.LocalRotation;
    }

    protected override void OnEnabled() => began = Time.Now + Waits;

    protected override void OnLateFrame()
    {
        var share = Math.Clamp((Time.Now - began) / Seconds, 0, 1);
        var wearer = InParents<Figure>()!.Object;
        var way = Vector3.Lerp(wearer.ToWorldPoint(Start), Object.Parent!.ToWorldPoint(home), share * share);
        Position = way + Vector3.UnitY * Arc * 4 * share * (1 - share);
        Rotation = Quaternion.Slerp(wearer.Rotation, Object.Parent.Rotation * turn, share);
    }
}
