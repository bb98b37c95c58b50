using static InLevel;

/// <summary>The teacher's chat messages, which come in one after another while the opening film plays.
/// Skipping the film closes them too.</summary>
public class DameVorlaChatController : Component
{
    const float SecondsEach = 1.2f;

    [Required]
    public AudioClip chatAlert = null!;

    public float delayBeforeChat;

    /// <summary>All messages, one below the other. They scroll up behind the chat window.</summary>
    [Required]
    public SceneObject chatArea = null!;

    /// <summary>The heights that the messages scroll to, in order, and whether a sound announces each.</summary>
    public List<float> chatAreaYPos = [];

    [Beside(nameof(chatAreaYPos))]
    public List<bool> shouldChatAlertPlay = [];

    static SceneEvent? Skipped => Hub.assistant.skipBtn.Get<Button>()?.OnClick;

    protected override void OnEnabled()
    {
        Skipped?.AddListener(HideChatWindow);
        Run(StartConversation(delayBeforeChat));
    }

    protected override void OnDisabled() => Skipped?.RemoveListener(HideChatWindow);

    public IEnumerator<Wait> StartConversation(float delay)
    {
        yield return Wait.Seconds(delay);
        var chatAreaRectTransform = chatArea.Get<Rect>()!;
        for (var i = 0; i < chatAreaYPos.Count; i++)
        {
            chatAreaRectTransform.AnchoredPosition = chatAreaRectTransform.AnchoredPosition with { Y = chatAreaYPos[i] };
            if (shouldChatAlertPlay[i])
                SoundManager.instance?.PlaySingle(chatAlert, 1);
            yield return Wait.Seconds(SecondsEach);
        }
        HideChatWindow();
    }

    public void HideChatWindow() => Object.Active = false;
}
