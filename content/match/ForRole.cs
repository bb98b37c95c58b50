namespace Content.Match;

/// <summary>Shows each player the object for his own role.</summary>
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
