namespace Content.Match;

/// <summary>Shows each player of a match what is meant for his own role, such as the thief's radar or the neighbour's.</summary>
sealed class ForRole : Component
{
    [Required]
    public SceneObject Thief = null!,
        Neighbour = null!;

    protected override void OnEnabled()
    {
        Thief.Active = CentralVariables.GAME_MODE == CentralVariables.MP_MODE.Theif;
        Neighbour.Active = !Thief.Active;
    }
}
