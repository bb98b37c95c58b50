namespace Content.Match;

/// <summary>When a thief is stuck in the neighbour's glue, her radar shows him with the face of the child he plays.</summary>
sealed class KnowsHisFace : Component
{
    protected override void OnWake() => Get<Radar>()!.radarBlip2Texture = Pictures.Snapshots.Faces[ChosenChild.Index];
}
