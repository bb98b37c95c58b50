using Gloomhall_5;

/// <summary>The keypad of the teacher's safe. After the fourth digit it accepts or declines the code.</summary>
public class SafeLockerUIController : HoldsTeacher
{
    const int Digits = 4;
    static readonly Color entering = new(0, 0, 1),
        accepted = new(0, 1, 0),
        declined = new(1, 0, 0);

    [Required]
    public Label EnterCodeText = null!;

    public string Code_ = "",
        TargetCode = "4719";
    public SceneEvent? RightCodeSubmit,
        WrongCodeSubmit;
    public string sucessfulPaymentTxt = "Accepted",
        wrongPasswordTxt = "Declined";
    public int counter;

    Routine? typing;
    bool isAboutToOpen;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        clearCodeTextFeild();
        // A player who walks away from "Accepted" has still opened it.
        if (isAboutToOpen)
            Open();
    }

    /// <summary>Each key's object is named after its digit.</summary>
    public void CodeButtonClick()
    {
        if (isAboutToOpen)
            return;
        Stop(typing);
        EnterCodeText.Color = entering;
        Code_ += Button.LastPressed?.Name;
        UpdateTextFeild();
        if (++counter == Digits)
            SubmitCode();
    }

    public void SubmitCode()
    {
        isAboutToOpen = Code_ == TargetCode;
        clearCodeTextFeild();
        Run(isAboutToOpen ? LockerEvents() : LockerEventsWrong());
        EnterCodeText.Color = isAboutToOpen ? accepted : declined;
        typing = Run(UtilityMethods.TypeProceduralText(EnterCodeText, isAboutToOpen ? sucessfulPaymentTxt : wrongPasswordTxt, 1));
    }

    public IEnumerator<Wait> LockerEvents()
    {
        yield return Wait.Seconds(2);
        Open();
        clearCodeTextFeild();
    }

    public IEnumerator<Wait> LockerEventsWrong()
    {
        yield return Wait.Seconds(2);
        WrongCodeSubmit?.Invoke();
        // If the player has already started the next try, its digits stay.
        if (counter == 0 && !isAboutToOpen)
            clearCodeTextFeild();
    }

    public void UpdateTextFeild() => EnterCodeText.Text = Code_;

    public void clearCodeTextFeild()
    {
        Code_ = "";
        counter = 0;
        UpdateTextFeild();
    }

    void Open()
    {
        isAboutToOpen = false;
        RightCodeSubmit?.Invoke();
    }
}
