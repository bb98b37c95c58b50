using static InLevel;

/// <summary>While there is a hint to reveal, makes the hint button blink six times, pause, and blink again.</summary>
public class HintBlinking : Component
{
    const int Blinks = 6,
        DelaysOfRest = 150;

    /// <summary>Seconds between checks for a hint.</summary>
    public int timetoWaitBeforeCheck = 5;

    public float timeForBlinkingDelay = 0.2f;

    [Required]
    public Image hintBtnImage = null!;

    /// <summary>The button's picture at rest, and when it is lit.</summary>
    [Required]
    public Picture hintSprite1 = null!,
        hintSprite2 = null!;

    [Required]
    public AudioSource hintBlinkingAudioSource = null!;

    [Fresh]
    public bool isHintAvailable;

    protected override void OnEnabled() => ResetHintBlinking();

    public void ResetHintBlinking()
    {
        StopAll();
        Rest();
        Run(CheckHintAvailability(timetoWaitBeforeCheck));
    }

    public IEnumerator<Wait> CheckHintAvailability(int waitTime)
    {
        do
        {
            yield return Wait.Seconds(waitTime);
            isHintAvailable = Hub.hintManager.IsHintAvailable;
        } while (!isHintAvailable);
        Run(ChangeHintBtnSprite(timeForBlinkingDelay));
    }

    public IEnumerator<Wait> ChangeHintBtnSprite(float delay)
    {
        do
        {
            Get<ScaleAnim>()!.Enabled = true;
            for (var blink = 0; blink < Blinks; blink++)
            {
                yield return Wait.Seconds(delay);
                Light(false);
                yield return Wait.Seconds(delay);
                hintBlinkingAudioSource.Play();
                Light(true);
            }
            Rest();
            yield return Wait.Seconds(DelaysOfRest * delay);
        } while (isHintAvailable);
    }

    void Rest()
    {
        // A lesson about the button keeps it pulsing.
        Get<ScaleAnim>()!.Enabled = Gloomhall_5.TutorialsHandler.instance is { currentTutorial: Gloomhall_5.TutorialType.HINT_TUTORIAL };
        Object.LocalScale = Vector3.One;
        Light(false);
    }

    void Light(bool on)
    {
        hintBtnImage.Picture = on ? hintSprite2 : hintSprite1;
        hintBtnImage.Color = on ? new(1, 0, 0) : Color.White;
    }
}
