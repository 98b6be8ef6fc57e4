/*
 * Checks how a host lives on its thread: how it becomes the current one, what it runs in a step or
 * while it rests, and what it lets go of when a scene or the host itself ends. The tests start
 * from the Host and the Logged errors that TestHost supplies, and make a second host where its
 * time, its patience or another thread matters. Work goes in through Post, Run, Track and event
 * handlers, and Step or Rest gives it its turn.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zorpa.Engine.Tests;

public sealed class HostTests : TestHost
{
    [Fact]
    public async Task Hosts_on_two_threads_never_see_each_other()
    {
        // Neither thread goes on before the other has its host too. Otherwise one could be done
        // before the other starts, and a current host shared by both would go unnoticed. Counter
        // adds one per step, so 10 and 1000 steps must give just these scores.
        var bothThere = new Barrier(2);
        var scores = await Task.WhenAll(Task.Run(() => Play(10)), Task.Run(() => Play(1000)));
        Assert.Equal([10, 1000], scores);

        int Play(int steps)
        {
            using var host = new Host(new HostSettings());
            bothThere.SignalAndWait();
            new SceneObject("counter").Add<Counter>();
            host.Step(steps);
            return Score.Value;
        }
    }

    [Fact]
    public void A_new_host_starts_clean_and_a_service_can_be_forgotten()
    {
        Score.Value = 5;
        // This drops the State that holds the 5. The next read of Score.Value asks the host for
        // the service again and gets a new one, which starts at 0.
        Host.Forget<Score.State>();
        Assert.Equal(0, Score.Value);
    }

    [Fact]
    public void A_host_that_ends_leaves_the_thread_to_the_next_one()
    {
        using var next = new Host(new HostSettings());
        // The older host ends while the newer one is already current, so its end must not clear
        // the place that the newer one has taken.
        Host.Dispose();
        Assert.Same(next, Zorpa.Engine.Host.Current);
    }

    /// <summary>Others still do something in that step, and need what is gone afterwards.</summary>
    [Fact]
    public void Whoever_quits_ends_the_game_with_the_step()
    {
        var seen = new List<string>();
        Host.Quitting += () => seen.Add("quitting");
        // The quit is posted before Live is started, yet Live is still heard twice before
        // "quitting" and does not see IsQuitting set. The steps left of the three, the later post
        // and the rest add nothing.
        Host.Post(Host.Quit);
        Host.Run(Live());
        Host.Step(3);
        Host.Post(() => seen.Add("posted"));
        Host.Rest(TimeSpan.FromSeconds(0.01));
        Assert.Equal(["goes on", "goes on", "quitting"], seen);

        IEnumerator Live()
        {
            while (true)
            {
                seen.Add(Host.IsQuitting ? "is lost" : "goes on");
                yield return null;
            }
        }
    }

    [Fact]
    public void A_task_that_only_the_game_can_end_holds_it_up_once()
    {
        using var host = new Host(new HostSettings { Patience = TimeSpan.FromSeconds(0.1) });
        var start = Stopwatch.GetTimestamp();
        // Nobody completes this task. Waiting 0.1 seconds for it in each of the 50 steps would
        // take 5 seconds, beyond the upper bound of 3. The lower bound shows that it was waited
        // for at all.
        host.Track(new TaskCompletionSource().Task);
        host.Step(50);
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0.05, 3);
    }

    [Fact]
    public void A_game_in_a_window_keeps_no_replies()
    {
        using var host = new Host(new HostSettings { Time = TimeProvider.System });
        var reply = TrackReply(host);
        host.Step();
        // The host lives until the end of the test, so a reply that is gone here was let go by the
        // host and did not just vanish with it.
        GC.Collect();
        Assert.False(reply.IsAlive);
    }

    [Fact]
    public void Answers_are_heard_between_two_steps()
    {
        using var host = new Host(new HostSettings { Time = TimeProvider.System });
        var heard = new List<string>();
        var reply = new TaskCompletionSource();
        host.Run(Listen());
        host.Step();
        host.Post(() => heard.Add("posted"));
        // The reply is completed on another thread, so it is open which rest will hear of it. The
        // loop gives up after 100 rests of 0.1 seconds instead of hanging.
        Task.Run(reply.SetResult);
        for (var i = 0; heard.Count < 3 && i < 100; i++) host.Rest(TimeSpan.FromSeconds(0.1));
        Assert.Equal(["posted", "replied", "agreed"], heard);
        host.Step();
        Assert.Equal("next step", heard[^1]);

        IEnumerator Listen()
        {
            yield return reply.Task;
            heard.Add("replied");
            host.Post(() => heard.Add("agreed"));
            // Null waits for a step. That is why "next step" is still missing after the rests,
            // which were enough for the task and the posted actions.
            yield return null;
            heard.Add("next step");
        }
    }

    [Fact]
    public void Nothing_of_a_replaced_scene_stays_in_memory()
    {
        var list = FillScene();
        Host.Scenes.Enter("next", []);
        Host.Step(2);
        GC.Collect();
        Assert.False(list.IsAlive);
    }

    [Fact]
    public void A_condition_that_came_true_is_not_asked_again()
    {
        var news = new Queue<string>();
        Host.Post(() => news.Enqueue("arrived"));
        // TryDequeue takes away what it finds, so this condition holds just once. If it were asked
        // again after it came true, the answer would be false and this line would fail.
        Assert.True(Host.StepUntil(() => news.TryDequeue(out _), limit: 1));
        Assert.False(Host.StepUntil(() => news.TryDequeue(out _), limit: 1));
    }

    [Fact]
    public void Posted_actions_run_in_order_at_the_next_step_and_one_error_stops_none()
    {
        var seen = new List<int>();
        Host.Post(() => seen.Add(1));
        Host.Post(() => throw new InvalidOperationException("broken on purpose"));
        // The inner action is posted while the posted ones are being run, so it waits for the step
        // after: first 1 and 2, then 3.
        Host.Post(() => Host.Post(() => seen.Add(3)));
        Host.Post(() => seen.Add(2));
        Assert.Empty(seen);
        Host.Step();
        Assert.Equal([1, 2], seen);
        Host.Step();
        Assert.Equal([1, 2, 3], seen);
        Assert.Single(Logged);
    }

    [Fact]
    public void An_error_in_one_listener_reaches_neither_the_others_nor_the_window()
    {
        var heard = new List<string>();
        // For each event the failing listener is added first, because a plain event call would
        // stop at it and skip the second.
        Host.Paused += () => throw new InvalidOperationException("broken on purpose");
        Host.Paused += () => heard.Add("paused");
        Host.Display.Resized += () => throw new InvalidOperationException("broken on purpose");
        Host.Display.Resized += () => heard.Add("resized");
        Host.Scenes.Loaded += (_, _) => throw new InvalidOperationException("broken on purpose");
        Host.Scenes.Loaded += (_, _) => heard.Add("loaded");
        Host.Pause();
        Host.Display.Resize(new Vector2(100));
        Host.Scenes.Enter("next", []);
        Assert.Equal(["paused", "resized", "loaded"], heard);
        Assert.Equal(3, Logged.Count);
    }

    [Fact]
    public void A_service_that_fails_to_end_costs_no_saved_data()
    {
        Host.Service<Stubborn>();
        Host.Preferences.Set("stars", 3);
        // Stubborn throws during this call. The stars must reach the storage nevertheless, and the
        // error is logged once.
        Host.Dispose();
        Assert.NotNull(Host.Storage.Read("preferences.json"));
        Assert.Single(Logged);
    }

    /// <summary>In a method of its own, so that nothing here still holds it.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference TrackReply(Host host)
    {
        var reply = Task.FromResult(new byte[100]);
        host.Track(reply);
        return new WeakReference(reply);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference FillScene()
    {
        // Leaves behind several things that could hold on to the list: a coroutine without end, a
        // tween far longer than the test, and the tap that touched it last.
        new SceneObject("camera").Add<Camera>();
        var list = new SceneObject("list", new SceneObject("canvas").Add<Canvas>().Object);
        list.Add<Area>();
        list.Add<VerticalLayout>();
        list.Add<Button>().Run(Endless());
        Tween.Scale(list.Transform, Vector3.Zero, 100);
        Host.Tap(list);
        return new WeakReference(list);
    }

    private static IEnumerator Endless()
    {
        while (true) yield return null;
    }

    /// <summary>A static face as the game has many.</summary>
    private static class Score
    {
        public static int Value
        {
            // The host is looked up at each call and not kept, so the same static property reads a
            // different State on each host.
            get => Host.Current.Service<State>().Value;
            set => Host.Current.Service<State>().Value = value;
        }

        public sealed class State
        {
            public int Value;
        }
    }

    private sealed class Stubborn : IDisposable
    {
        public void Dispose() => throw new InvalidOperationException("broken on purpose");
    }

    private sealed class Counter : Component
    {
        protected override void OnUpdate() => Score.Value++;
    }
}
