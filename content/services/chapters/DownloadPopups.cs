using Content.Pictures;

namespace Content.Services;

/// <summary>The popups that are shown while a chapter is downloaded, and if the download fails.</summary>
static class DownloadPopups
{
    const int BarWidth = 1000,
        BarHeight = 56;

    static readonly string[] strides = ["run", "run~"];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Pictures()
    {
        foreach (var stride in strides)
            yield return ($"Stickers/Runner {stride}", () => Kept(stride, 384, yaw: 70));
        yield return ("Stickers/Fallen", () => Kept("despair", 512, yaw: 16));
    }

    /// <summary>
    /// A picture of her that is kept on disk for this very build, paper edge included.
    /// Otherwise her whole model would be read in the middle of a download, to see whether it has changed.
    /// </summary>
    static Picture Kept(string pose, int size, float yaw) =>
        new(
            pose,
            size,
            size,
            () =>
                Prepared.Get(
                    $"download {pose}",
                    Preparation.Program,
                    () => Snapshots.Of("Vorla", pose, size, yaw).Sticker(0.014f).Pixels,
                    static (to, pixels) => to.Write(pixels),
                    from => from.ReadBytes(size * size * 4)
                )
        );

    [Template("DLC/DownloadingPopup")]
    static SceneObject Downloading()
    {
        // The popup is above the objective screen, because chapters are downloaded from there, too.
        var sheet = Sheets.Sheet("Downloading", SheetLayer.Store);
        var popup = sheet.Add(new DownloadingPopup { offset = BarWidth / 2 });
        var dialog = sheet.Dialog("Overlay", "", 1240, 780, Tone.Mint, SheetLayer.Store);
        var page = dialog.Page;
        dialog.Screen.Active = true;
        popup.DownloadingOverlayRect = dialog.Screen.Get<Rect>()!;

        // The popup sets its text sizes for a screen half as large, so its texts are enlarged to twice their size.
        popup.header = Doubled(page.Heading("A new chapter!", 42, 0, 296, 540, 60, Tone.Mint));
        popup.chapterName = Doubled(page.Word("", Tone.Mint, 28, 0, -240, 540, 50));

        var bar = page.Area("Bar", 0, -130, BarWidth, BarHeight);
        bar.Add(new Capsule { TakesPointer = false });
        popup.fillerImg = bar.Show("Fill", Filling(Tone.Honey), 0, 0, BarWidth, BarHeight);
        popup.fillerImg.Fill = FillKind.Across;
        popup.completeBar = Filling(Tone.Mint);
        popup.failedBar = Filling(Tone.Tomato);
        popup.teacher = Runner(page);
        // The button is part of the bar, because it comes and goes with the bar.
        bar.Button("Play on while you wait", Tone.Honey, 0, -194, 460, 84, Key.Enter, Call.To(popup, p => p.HideDownloadingPopup()));

        var arrived = page.Area("Arrived", 0, 20, 0, 0).Hidden();
        arrived.Add<Pops>();
        popup.chapterIcon = arrived.Show("Icon", null, 0, 0, 360, 360);
        popup.okBtn = page.Button("OK", Tone.Honey, 0, -240, 340, 120, Key.Enter, Call.To(popup, p => p.OkButtonPressed()))
            .OnEscape()
            .Object;
        popup.okBtn.Active = false;
        popup.CrossButton = dialog.Cross(Call.To(popup, p => p.CancelButtonPressed())).Object;

        var question = dialog.Screen.Dialog("Cancel", "Stop her?", 900, 480, Tone.Tomato, SheetLayer.OverStore);
        question.Page.Text("She is bringing the chapter as fast as she can.", 42, 0, 20, 760, 120);
        question.Page.Button("Stop", Tone.Plum, -220, -140, 300, 104, Key.None, Call.To(popup, p => p.CancelDownloading()));
        question
            .Page.Button("Go on", Tone.Honey, 190, -140, 360, 116, Key.Enter, Call.To(popup, p => p.DontCancelDownloading()))
            .OnEscape();
        popup.CancelPopup = question.Screen;
        return sheet;
    }

    static Label Doubled(Label label)
    {
        label.Object.LocalScale = new(2);
        return label;
    }

    static Picture Filling(Tone tone) =>
        new(
            "filling",
            BarWidth,
            BarHeight,
            canvas =>
                canvas.Pillow(Brush.Fall(0, BarHeight, tone.Light, tone.Face, 0.7f), 4, 4, BarWidth - 8, BarHeight - 8, BarHeight / 2f, 0)
        );

    /// <summary>She runs along the bar, and falls flat on her face if the download fails.</summary>
    static Rect Runner(SceneObject page)
    {
        var feet = page.Area("Teacher", -BarWidth / 2, -100, 0, 0);
        var figure = feet.Show("Figure", Resources.Get<Picture>("Stickers/Runner run"), 0, 150, 340, 340);
        figure.Object.Add(
            new CanvasSpriteSeq
            {
                img = figure,
                sequenceSprites = [.. strides.Select(stride => Resources.Get<Picture>($"Stickers/Runner {stride}"))],
                waitBetweenSequence = 0.16f,
            }
        );
        feet.Add(
            new RotateTween
            {
                Enabled = false,
                endRotation = new(0, 0, -72),
                time = 0.8f,
            }
        );
        return feet.Get<Rect>()!;
    }

    [Template("DLC/DownloadFailed")]
    static SceneObject Failed()
    {
        var dialog = Popup.Dialog("Download failed", "She dropped it!", 1100, 620, Tone.Tomato, SheetLayer.Store);
        var popup = dialog.Screen.Add<DownloadFailedPopup>();
        dialog.Page.Show("Fallen", Resources.Get<Picture>("Stickers/Fallen"), -320, -70, 420, 420);
        popup.reason = dialog.Page.Text("The chapter could not be downloaded. Is the connection all right?", 44, 180, 30, 620, 200);
        popup.retryBtn = dialog.Page.Button("Try again", Tone.Honey, 150, -190, 420, 124, Key.Enter, Call.To(popup, p => p.RetryPressed()));
        popup.retryLoadingImage = Advertising.Spinner(dialog.Page, 440, -190, 96);
        popup.retryLoadingImage.Active = false;
        dialog.Cross(Call.To(popup, p => p.CloseButtonPressed()));
        return dialog.Screen;
    }
}
