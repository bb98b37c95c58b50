/// <summary>The teacher's phone. It has two pages of apps, and the one that the player needs is on one of them.</summary>
public class MobileController : Component
{
    const float PageWidth = 220;

    /// <summary>Appears when the player chooses the right app on the phone.</summary>
    public SceneObject? Hintreveal;

    /// <summary>The two pages of apps, and what the phone shows after the right app and after a wrong one.</summary>
    [Required]
    public SceneObject normalmode = null!,
        hardmode = null!,
        Complete = null!,
        wrong = null!;

    /// <summary>What disappears and what appears once the player has found the right app.</summary>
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
        // If the player puts the phone away while it still shows that his choice was right, the puzzle counts as solved.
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
