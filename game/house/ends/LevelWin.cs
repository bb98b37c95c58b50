/// <summary>The player has got away.</summary>
public class LevelWin : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        LevelEnd.Hud?.ShowLevelWin();
        Object.Active = false;
    }
}
