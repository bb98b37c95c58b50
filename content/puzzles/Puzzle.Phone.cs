/*
 * Builds the phone puzzle: a page of apps, a quiz about its owner and a note with the password,
 * all on one pane of glass. `Phone` makes the pages from last to first, because each needs the one
 * it leads to: the quiz gets the note, and the apps get the quiz. Just the apps page starts
 * active. From there the MobileController and the RandomQuestionController are told of each choice
 * and hold the page that follows. When the note is enabled, it switches on the puzzle's outcome.
 * PhoneArt is the model that lies in the house.
 */
using Content.Pictures;

namespace Content.Puzzles;

/// <summary>A question of the quiz. The screen shows the three answers in alphabetical order.</summary>
sealed record Question(string Asks, string Right, string Wrong, string AlsoWrong);

sealed partial class Puzzle
{
    /// <summary>Anybody who has looked round her house knows the answers.</summary>
    static readonly Question[] aboutHer =
    [
        new("What colour is my car?", "Plum", "Banana", "Sky blue"),
        new("What wins me prizes?", "Cabbages", "Kindness", "Yodelling"),
        new("The best part of a school day?", "Detention", "Break", "Cake"),
    ];

    /// <summary>Her phone: one of its apps keeps her password, behind three questions.</summary>
    /// <param name="found">Switched on when the phone shows the password. He can look at it again whenever he likes.</param>
    public static Puzzle Phone(string on, string password, SceneObject found, Vector3 at = default, Question[]? questions = null)
    {
        var puzzle = new Puzzle("Phone");
        var screen = puzzle.Screen();
        var phone = puzzle.Stand("Her phone", on, at);
        phone.Add(new Model { Mesh = PhoneArt.Lying });
        // The collider is more than twice as wide as the phone and far taller, reaching from -0.02
        // to 0.14, so that such a flat thing is easy to aim at.
        Opens(phone, screen, new(0.3f, 0.16f, 0.36f), center: new(0, 0.06f, 0));

        var casing = Casing(screen, Tone.Tomato, 620, 900, y: 34, corner: 84);
        casing.Area("Speaker", 0, 416, 130, 14).Add(new Capsule { HasEdge = false });
        var glass = Pane(casing, "Glass", 0, -14, 540, 790, "C9A6DA", "7B4C94");

        var note = Page(glass, "Password");
        note.Show("Picture", Stickers.Bulb, 0, 250, 200, 200);
        note.Word("My laptop's password", Tone.Plum, 42, 0, 100, 500, 60);
        var slip = note.Strip("Slip", 0, -30, 450, 130);
        slip.Text(password, 84, 0, 0, 390, 120).Wraps = false;
        slip.Add<Pops>();
        note.Button("Got it", Tone.Honey, 0, -270, 340, 110, Key.Enter, Call.Switch(screen, false));
        // `Outcome` runs once, now, and hides `found`. The switch and the sound run whenever this
        // page is enabled, so looking again repeats them.
        note.Add(new EnableDisableInvoke { onEnable = new(Call.Switch(puzzle.Outcome(found), true), puzzle.Sounds("task_done")) });

        // Her own questions stand in only for null; an empty array is used as it is.
        var quiz = QuizPage(puzzle, glass, questions ?? aboutHer, note);
        // The apps page comes first in the list and is also the one that starts active. Keep the
        // two in step.
        glass.Add(new BackToFirstPage { Pages = [AppsPage(puzzle, glass, quiz), quiz, note] });
        return puzzle;
    }

    /// <summary>
    /// Builds the two groups of four apps and the two verdict pages, and gives them all to one
    /// MobileController. `next` is what it holds for after the right choice.
    /// </summary>
    static SceneObject AppsPage(Puzzle puzzle, SceneObject glass, SceneObject next)
    {
        var apps = Page(glass, "Apps", isShown: true);
        var phone = apps.Add(
            new MobileController
            {
                mobilephone = apps,
                mobilephoneAfterinteract = next,
                Complete = Verdict("Found it!", Stickers.Lock, "task_done"),
                wrong = Verdict("Nothing useful in there.", LaptopArt.Her, "ui_deny"),
            }
        );
        // One call serves the seven useless apps. It needs `phone`, so the groups are filled in
        // after the controller has been made.
        var no = Call.To(phone, p => p.onwrongmode());
        phone.normalmode = Four(
            ("Detentions", Stickers.Pencil, no),
            ("Her shows", Stickers.Ad, no),
            ("Savings", Stickers.Coin, no),
            ("Fan mail (0)", Stickers.Star, no)
        );
        // "Passwords" is the one app that calls `onmodeselect`, and it is in this second group, so
        // he has to look past the first.
        phone.hardmode = Four(
            ("Bingo", Stickers.Ticket, no),
            ("Gifts to me", Stickers.Gift, no),
            ("Passwords", Stickers.Lock, Call.To(phone, p => p.onmodeselect())),
            ("Diet", Stickers.Can, no)
        );
        // "More" and "Back" have the same place and would cover each other if both were active.
        // The controller gets both objects.
        phone.moveforwords = apps.Button("More", Tone.Sky, 0, -334, 260, 80, Key.D, Call.To(phone, p => p.moveforword())).Object;
        phone.movebackwords = apps.Button("Back", Tone.Sky, 0, -334, 260, 80, Key.A, Call.To(phone, p => p.movebackword())).Object;
        return apps;

        // Lays out one group in two columns. The area has no size of its own, so positions count
        // from the middle of the page.
        SceneObject Four(params (string Name, Picture Picture, Call Pressed)[] all)
        {
            var page = apps.Area("Four apps", 0, 0, 0, 0);
            page.Word("Where is her password?", Tone.Plum, 38, 0, 350, 500, 60);
            foreach (var (i, (name, picture, pressed)) in all.Index())
            {
                // App 3 lands at x = (1 - 0.5) * 250 = 125 and y = 206 - 290 = -84, with key 4.
                // Both groups use the keys 1 to 4.
                var app = page.Press(name, Tone.Cream, (i % 2 - 0.5f) * 250, 206 - i / 2 * 290, 180, 180, Key.D1 + i, pressed).Object;
                app.Show("Picture", picture, 0, 4, 146, 146);
                app.Word(name, Tone.Plum, 32, 0, -156, 236, 44);
            }
            return page;
        }

        // A hidden page that plays its sound on being enabled, so whoever shows it needs no call
        // for the sound.
        SceneObject Verdict(string says, Picture picture, string sound)
        {
            var page = Page(apps, says);
            page.Show("Picture", picture, 0, 100, 300, 300).Object.Add<Pops>();
            page.Word(says, Tone.Plum, 56, 0, -150, 470, 160).Wraps = true;
            page.Add(new EnableDisableInvoke { onEnable = new(puzzle.Sounds(sound)) });
            return page;
        }
    }

    /// <summary>
    /// Makes a hidden card for each question and hands them to the controller, which also holds
    /// `solved` for when the questions are done.
    /// </summary>
    static SceneObject QuizPage(Puzzle puzzle, SceneObject glass, Question[] questions, SceneObject solved)
    {
        var page = Page(glass, "Quiz");
        page.Word("Are you really Dame Vorla?", Tone.Plum, 36, 0, 346, 500, 56);
        var quiz = page.Add(new RandomQuestionController { EnableObjectOnQuestionsComplete = solved });
        Call yes = puzzle.Sounds("dial_right"),
            no = puzzle.Sounds("dial_wrong");
        foreach (var question in questions)
        {
            var card = Page(page, question.Asks);
            var strip = card.Area("Question", 0, 210, 460, 190);
            strip.Add(
                new Tile
                {
                    Tone = Tone.Cream,
                    Corner = 34,
                    Lip = 8,
                }
            );
            strip.Add<Pops>();
            strip.Text(question.Asks, 46, 0, 0, 410, 170);
            // Sorting keeps the right answer from always being first: "Plum" comes second, after
            // "Banana", while "Detention" comes third.
            foreach (var (i, answer) in new[] { question.Right, question.Wrong, question.AlsoWrong }.Order().Index())
            {
                var button = card.Button(answer, Tone.Sky, 0, 10 - i * 150, 420, 104, Key.D1 + i);
                // Set after the button is made, because a wrong answer switches off that same
                // button and leaves the others to try. The right answer is recognised by its text,
                // so the three answers must differ.
                button.OnClick =
                    answer == question.Right
                        ? new(yes, Call.To(quiz, q => q.OnQuestionAnsweredCorrectly()))
                        : new(no, Call.Set(button, b => b.IsUsable, false));
            }
            quiz.Questions.Add(card);
        }
        return page;
    }
}

static class PhoneArt
{
    /// <summary>The phone is larger than life, so that he can find it on the floor.</summary>
    public static readonly Mesh Lying = MeshBuilder.Later(
        "Her phone",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.Tomato);
            m.Box(0, 0, 0, 0.13, 0.022, 0.23, 0.01);
            m.Use(Surfaces.Glow, "C9A6DA");
            // The screen lies at 0.023 and the app tiles at 0.024, each a little above what is
            // below it. At equal heights the surfaces would flicker through each other.
            m.Floor(-0.054, -0.098, 0.054, 0.098, 0.023);
            m.Use(Surfaces.Glow, Palette.Ivory);
            // Four square tiles, mirrored about the middle: from -0.043 to -0.007 and from 0.007
            // to 0.043.
            foreach (var x in (ReadOnlySpan<double>)[-0.043, 0.007])
            foreach (var z in (ReadOnlySpan<double>)[-0.06, 0.01])
                m.Floor(x, z, x + 0.036, z + 0.036, 0.024);
        }
    );
}
