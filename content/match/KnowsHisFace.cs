namespace Content.Match;

/// <summary>Gives the thief who is stuck in her glue a face on the neighbour's radar: that of the child he plays.</summary>
sealed class KnowsHisFace : Component
{
    protected override void OnWake() => Get<Radar>()!.radarBlip2Texture = Pictures.Snapshots.Faces[ChosenChild.Index];
}
