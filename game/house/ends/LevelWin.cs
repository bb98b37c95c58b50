/// <summary>Wins the level when the player enters this trigger, because he has got away.</summary>
public class LevelWin : Component
{
    /// <summary>In a hiding place the player touches no triggers, but he couldn't be safer, so that wins too.</summary>
    protected override void OnEnabled()
    {
        if (HideSystem.instance is { isHidden: true })
            Win();
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Win();
    }

    void Win()
    {
        HUD.Instance?.ShowLevelWin();
        Object.Active = false;
    }
}
