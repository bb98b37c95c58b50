/// <summary>Time stands still while its page is shown. Of several such pages, the last to close lets it run again.</summary>
public class StopsTheClock : Component
{
    static int shown;

    protected override void OnEnabled()
    {
        shown++;
        Time.Scale = 0;
    }

    protected override void OnDisabled()
    {
        if (--shown == 0)
            Time.Scale = 1;
    }
}
