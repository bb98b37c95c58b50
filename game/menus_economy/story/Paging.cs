/// <summary>The story before the first level: a strip of pictures with a dot for each, and a caption that is typed out.</summary>
public class Paging : Component
{
    const float TypingSeconds = 3,
        SlideStep = 100;

    static readonly Color otherDot = new(0.5f, 0.5f, 0.5f);

    /// <summary>Whether the pages turn by themselves, and whether they do so again after <see cref="JumpToFirstPage"/>.</summary>
    public bool Auto_Play,
        Auto_Replay;

    public float AutoPlayDelay = 6;

    /// <summary>Ten-thousandths of a second between the steps of a slide.</summary>
    public float MoveTime;

    /// <summary>For testing: each page is a plain colour.</summary>
    public bool isTesting;

    public int Pages;
    public Picture[] StoryImages = [];

    [Beside(nameof(StoryImages))]
    public string[] dialogue = [];

    /// <summary>The caption.</summary>
    [Required]
    public Label refObj = null!;

    /// <summary>The whole story board. It survives scene changes until it is cancelled.</summary>
    [Required]
    public SceneObject story = null!;

    [Required]
    public SceneObject nextPageBtn = null!,
        continueBtn = null!;

    /// <summary>The window that is one page wide, the strip in it, and the row of dots.</summary>
    [Required]
    public Rect PageWith = null!,
        Scroll_Rect = null!,
        Button_Rect = null!;

    /// <summary>Templates of a page and of a dot.</summary>
    [Required]
    public SceneObject DummyImage = null!,
        DummyToggleButton = null!;

    [Fresh]
    public int CurrentPage,
        currentDialogue = -1;

    readonly List<Image> dots = [];
    Routine? textRoutine;
    float saveDelay;

    float PageWidth => PageWith.SizeDelta.X;

    protected override void OnWake() => Scenes.Keep(story);

    protected override void OnStart() => ResetAll();

    public void ResetAll()
    {
        StopAll();
        foreach (var old in Scroll_Rect.Object.Children.Concat(Button_Rect.Object.Children).ToArray())
            old.Destroy();
        dots.Clear();
        saveDelay = AutoPlayDelay;
        Pages = Math.Clamp(Pages, 1, StoryImages.Length);
        currentDialogue = -1;
        Scroll_Rect.SizeDelta = Scroll_Rect.SizeDelta with { X = Pages * PageWidth };
        SetNumberOfImages();
        TurnTo(0);
        if (Auto_Play)
            Run(AutoPlay());
    }

    public void SetNumberOfImages()
    {
        for (var i = 0; i < Pages; i++)
        {
            var page = DummyImage.Clone(Scroll_Rect.Object);
            page.Name = "Page" + (i + 1);
            page.Get<Rect>()!.AnchoredPosition = new((i - (Pages - 1) / 2f) * PageWidth, 0);
            page.Get<Image>()!.Picture = isTesting ? null : StoryImages[i];
            if (isTesting)
                page.Get<Image>()!.Color = new(Chance.Between(0f, 1f), Chance.Between(0f, 1f), Chance.Between(0f, 1f));
            var dot = DummyToggleButton.Clone(Button_Rect.Object);
            dot.Name = (i + 1).ToString();
            dots.Add(dot.Get<Image>()!);
            page.Active = dot.Active = true;
        }
    }

    /// <summary>Makes the caption, buttons and dots match the page that is in view.</summary>
    public void OnScroll()
    {
        var seen = Math.Clamp((int)MathF.Round(-Scroll_Rect.AnchoredPosition.X / PageWidth), 0, Pages - 1);
        if (seen == currentDialogue)
            return;
        currentDialogue = seen;
        refObj.Text = "";
        Stop(textRoutine);
        textRoutine = Run(Gloomhall_5.UtilityMethods.TypeProceduralText(refObj, dialogue[seen], TypingSeconds));
        continueBtn.Active = seen == Pages - 1;
        nextPageBtn.Active = !continueBtn.Active;
        for (var i = 0; i < dots.Count; i++)
            dots[i].Color = i == seen ? Color.White : otherDot;
    }

    // -- turning pages

    /// <param name="dot">The name of a dot, which is its page's number.</param>
    public void SetButtons(string dot) => TurnTo(int.Parse(dot) - 1);

    public void JumpToNextPage() => TurnTo((CurrentPage + 1) % Pages);

    public void JumpToPreviousPage() => TurnTo(Math.Max(0, CurrentPage - 1));

    public void JumpToFirstPage()
    {
        TurnTo(0);
        if (Auto_Replay)
            StartAgain();
    }

    public void StartAgain()
    {
        Auto_Play = true;
        Run(AutoPlay());
    }

    public void SetRectPositionByPage()
    {
        PageWith.Get<ScrollView>()!.StopMoving();
        Scroll_Rect.AnchoredPosition = new(-PageWidth * CurrentPage, 0);
        OnScroll();
    }

    void TurnTo(int page)
    {
        CurrentPage = page;
        AutoPlayDelay = saveDelay;
        SetRectPositionByPage();
    }

    IEnumerator<Wait> AutoPlay()
    {
        while (CurrentPage < Pages - 1)
        {
            yield return Wait.RealSeconds(1);
            if (--AutoPlayDelay > 0 || CurrentPage == Pages - 1)
                continue;
            AutoPlayDelay = saveDelay;
            CurrentPage++;
            Run(scrollToPage());
        }
        Auto_Play = false;
    }

    IEnumerator<Wait> scrollToPage()
    {
        while (Scroll_Rect.AnchoredPosition.X - SlideStep > -PageWidth * CurrentPage)
        {
            Scroll_Rect.AnchoredPosition -= new Vector2(SlideStep, 0);
            yield return Wait.RealSeconds(MoveTime / 10000);
        }
        SetRectPositionByPage();
    }

    // -- leaving the story

    public void Continue() => World.Find<LevelSelectionScreen>()?.GameplayAfterStoryBoard();

    public void ContinueInTeaserMode() => World.Find<TeaserModeUIController>()?.GoIntoGameplay();

    public void OnCancelBtn() => story.Destroy();
}
