/// <summary>A door that the player can knock at. In one level he can do nothing else with it.</summary>
public class KnockableDoor : Component
{
    public bool IsDoorKnockable;

    protected override void OnEnabled() =>
        Get<DoorManual>()?.Enabled = !(IsDoorKnockable && Constant.currentEpisode == 5 && Constant.CurrLevel == 4);
}
