using Content.Gags;

namespace Content.Levels;

/// <summary>A place to which the teacher is called, and what she does there. It calls her as soon as it is switched on.</summary>
sealed class Answer(RedirectToMe point)
{
    public RedirectToMe It => point;

    /// <summary>Plays the level's punchline, and wins the level when it is over.</summary>
    public Answer Wins(Reel film)
    {
        point.shouldLevelComplete = true;
        point.waitToCompleteLevel = film.Seconds;
        return Shows(film);
    }

    /// <param name="advice">What he should do next time, put in a way that makes him grin.</param>
    public Answer Loses(Reel film, string news = "Found out!", string advice = "")
    {
        point.shouldLevelFail = true;
        point.waitToFailLevel = film.Seconds;
        point.failCase = LevelFailCase.PrankDetected;
        return Shows(film.Stamped(news, advice));
    }

    /// <summary>Plays the level's last film without winning the level. One of the film's beats, or something else, must win it.</summary>
    public Answer Shows(Reel film)
    {
        point.shouldSecondaryCameraLargeOnReach = true;
        point.shouldDisableHud = true;
        point.punchline = film.On(new LevelFilm { takesScreen = true, mark = point.Object }, "Film");
        return this;
    }

    /// <summary>
    /// A lure: she stays for this many seconds, and then goes back to her day. Meanwhile the HUD shows her in its small picture.
    /// </summary>
    /// <param name="does">A film that plays while she stays, without its camera cuts.</param>
    /// <param name="looksOut">Whether she can still notice him while she stays.</param>
    public Answer Stays(double seconds, Reel? does = null, bool looksOut = true)
    {
        point.timeForDoingTask = (float)seconds;
        point.shouldContinueMovementOnReachNavigation = true;
        point.shouldDetectOnReachNavigationPoint = looksOut;
        point.punchline = does?.On(new Punchline(), "Lure");
        return this;
    }

    /// <summary>After her stay here, `next` calls her.</summary>
    public Answer Then(Answer next)
    {
        point.shouldContinueMovementOnReachNavigation = false;
        next.It.waitTimeBeforeAction = 0;
        return OnArrival(point.timeForDoingTask, next);
    }

    /// <summary>Switches these things on `after` seconds after she has arrived.</summary>
    public Answer OnArrival(double after, params SceneObject[] things)
    {
        point.objectsToEnableOnNavEnd.AddRange(things.Select(thing => thing.Hidden()));
        point.timeForEnableObjectsOnNavEnd.AddRange(things.Select(_ => (float)after));
        return this;
    }

    /// <summary>Seconds until she sets out; 1 by default.</summary>
    public Answer SetsOutAfter(double seconds)
    {
        point.waitTimeBeforeAction = (float)seconds;
        return this;
    }

    /// <summary>She doesn't notice him on her way.</summary>
    public Answer Blindly()
    {
        point.shouldDetectOnStartNavigation = false;
        return this;
    }

    public Answer Runs()
    {
        point.animationOnStartNavigation = Enemy_States.Run;
        point.navAgentSpeedToStartNavigation = 3.4f;
        return this;
    }

    public Answer Says(string? there = null, string? onHerWay = null)
    {
        point.endDialogue = LevelWords.Line(there);
        point.startDialogue = LevelWords.Line(onHerWay);
        return this;
    }

    public static implicit operator SceneObject(Answer answer) => answer.It.Object;
}
