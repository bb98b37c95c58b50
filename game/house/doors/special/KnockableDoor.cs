/// <summary>A door at which one can knock; in one level it can do nothing else.</summary>
public class KnockableDoor : Component
{
    public bool IsDoorKnockable;

    protected override void OnEnabled() =>
        Get<DoorManual>()?.Enabled = !(IsDoorKnockable && Constant.currentEpisode == 5 && Constant.CurrLevel == 4);
}
