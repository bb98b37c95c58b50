namespace Content.Match;

/// <summary>On the neighbour's radar: the face of whoever is stuck in her glue, as the child whom he plays.</summary>
sealed class KnowsHisFace : Component
{
    protected override void OnWake() => Get<Radar>()!.radarBlip2Texture = Pictures.Snapshots.Faces[ChosenChild.Index];
}
