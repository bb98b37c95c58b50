namespace Content.Match;

/// <summary>Shows a thief who is stuck in her glue on the neighbour's radar, with the face of the child he plays.</summary>
sealed class KnowsHisFace : Component
{
    protected override void OnWake() => Get<Radar>()!.radarBlip2Texture = Pictures.Snapshots.Faces[ChosenChild.Index];
}
