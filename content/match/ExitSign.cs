using Content.HouseParts;

namespace Content.Match;

/// <summary>The green arrow over a way out.
/// While the fence is between the thief and the way out, the arrow leads him to the garden gate.</summary>
sealed class ExitSign : Component
{
    /// A point beyond the open gate, so that the thief runs through the gate.
    static readonly Vector3 throughTheGate = new(8, 0, (float)FrontGarden.Street + 1.6f);

    SceneObject Exit => Object.Parent!;

    protected override void OnFrame()
    {
        var isAcrossTheFence = IsOnTheStreet(GameManagerMultiplayer.Instance!.mControlsAdapter!.Position) != IsOnTheStreet(Exit.Position);
        Position = isAcrossTheFence ? throughTheGate : Exit.Position;
    }

    static bool IsOnTheStreet(Vector3 place) => place.Z > FrontGarden.Street;
}
