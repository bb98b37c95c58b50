/// <summary>A door that the player can knock on. In one level, that is all he can do with it.</summary>
public class KnockableDoor : Component
{
    public bool IsDoorKnockable;

    protected override void OnEnabled() =>
        Get<DoorManual>()?.Enabled = !(IsDoorKnockable && Constant.currentEpisode == 5 && Constant.CurrLevel == 4);
}
