namespace Content.Match;

/// <summary>Shows each player what belongs to his own role.</summary>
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
