/// <summary>Her phone: two pages, and on one of them the right thing to choose.</summary>
public class MobileController : Component
{
    const float PageWidth = 220;

    /// <summary>What the right choice brings to light.</summary>
    public SceneObject? Hintreveal;

    /// <summary>The two pages, and the two verdicts.</summary>
    [Required]
    public SceneObject normalmode = null!,
        hardmode = null!,
        Complete = null!,
        wrong = null!;

    /// <summary>The phone as it lies in the house, before and after.</summary>
    public SceneObject? mobilephone,
        mobilephoneAfterinteract;
    public SceneObject? moveforwords,
        movebackwords;

    protected override void OnEnabled()
    {
        Complete.Active = wrong.Active = false;
        ShowPage(isSecond: false);
    }

    protected override void OnDisabled()
    {
        // Put away before its two seconds were over, it is solved all the same.
        if (!Complete.Active)
            return;
        mobilephone.Switch(false);
        mobilephoneAfterinteract.Switch(true);
        Complete.Active = false;
    }

    public void onmodeselect()
    {
        Hintreveal.Switch(true);
        Run(Verdict(Complete));
    }

    public void onwrongmode() => Run(Verdict(wrong));

    public void moveforword() => ShowPage(isSecond: true);

    public void movebackword() => ShowPage(isSecond: false);

    void ShowPage(bool isSecond)
    {
        hardmode.Active = isSecond;
        normalmode.Active = !isSecond;
        hardmode.LocalPosition = new(isSecond ? 0 : PageWidth, 0, 0);
        normalmode.LocalPosition = new(isSecond ? -PageWidth : 0, 0, 0);
        movebackwords.Switch(isSecond);
        moveforwords.Switch(!isSecond);
    }

    IEnumerator<Wait> Verdict(SceneObject shown)
    {
        new[] { normalmode, hardmode, moveforwords, movebackwords }.Switch(false);
        shown.Active = true;
        yield return Wait.Seconds(2);
        Object.Active = false;
    }
}
