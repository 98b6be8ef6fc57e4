/*
 * Plays a quiz in which a visitor asks questions and the player taps an answer. The constructor
 * prepares everything in order: the town, a table with three questions, the visitor, and then the
 * popup, which gets its data last. Tests tap through Pick and read the answers on show through
 * Answers or Shown. The visitor's animation tells how an answer was taken.
 */
namespace Zorpa.Tests;

/// <summary>A visitor asks about old times.</summary>
public sealed class StoryChoiceTests : TownTest
{
    private const int Story = 900;

    private readonly HomeStoryChoice _choice;
    private readonly HomeCharacter _visitor;

    public StoryChoiceTests()
    {
        Open();
        Write(Question("a", 3), Question("b", 2), Question("c", 3));
        _visitor = SampleVisitor.Place("gavri_basic");
        _choice = UIManager.ShowUI<HomeStoryChoice>()!;
        _choice.SetData(_visitor, Story);
        Wait(1);
    }

    [Fact]
    public void Right_answers_lead_from_question_to_question()
    {
        Assert.Equal("a0 a1 a2", Answers);
        Pick("a0");
        Assert.True(_visitor.IsCurrentAnimationName("Good"));
        // The wrong answer comes after the right one, while the visitor still reacts. It must
        // change neither the animation nor the way to the next question.
        Pick("a1");
        Assert.True(_visitor.IsCurrentAnimationName("Good"), "A second answer counts as well.");
        Wait(4);
        Assert.Equal("b0 b1", Answers);
        Pick("b0");
        Wait(4);
        Assert.Equal("c0 c1 c2", Answers);
    }

    [Fact]
    public void A_wrong_answer_is_the_last_one()
    {
        Pick("a2");
        Assert.True(_visitor.IsCurrentAnimationName("Bored"));
        Wait(4);
        // Question and answer names differ in their letter, so a "b" could only come from the
        // second question.
        Assert.DoesNotContain("b", Answers);
    }

    [Fact]
    public void Answers_come_in_another_order_each_time()
    {
        var orders = new HashSet<string>();
        // Three answers have six orders. If these are equally likely, 20 rounds show three or
        // fewer of them only about once in 50,000 runs.
        for (var i = 0; i < 20; i++)
        {
            _choice.SetData(_visitor, Story);
            orders.Add(string.Join(' ', Shown.Select(text => text.Value)));
        }
        Assert.True(orders.Count > 3);
    }

    [Fact]
    public void An_answer_is_as_high_as_its_words()
    {
        var answer = _choice.Object.FindNamed("First")!;
        Assert.Equal(108, answer.Area!.Size.Y);
        // All three answers get the same 25 words and differ only in the digit at the end, so
        // whichever lands in the first place is a long one.
        Write(Question(string.Join(' ', Enumerable.Repeat("picnic", 25)), 3));
        _choice.SetData(_visitor, Story);
        Wait(1);
        var words = answer.Find<Text>()!;
        // The words must need more than the usual height of 108 and still fit into the area that
        // has grown with them.
        Assert.True(words.PreferredHeight > 108 && words.PreferredHeight <= words.Object.Area!.Size.Y);
        Assert.True(_choice.Object.FindNamed("Second")!.Transform.Position.Y < answer.Transform.Position.Y - 1);
    }

    private IEnumerable<Text> Shown => _choice.Object.FindAll<HomeStoryChoiceContent>().Select(answer => answer.Object.Find<Text>()!);

    /// <summary>
    /// Sorted, because the answers stand in a random order on the screen.
    /// </summary>
    private string Answers => string.Join(' ', Shown.Select(text => text.Value).Order());

    private static void Write(params string[] questions) =>
        MasterData.ValidateTable([new JsonFile("Character/mission_story_speech", $"[{string.Join(", ", questions)}]")]);

    /// <summary>Its first answer is the right one.</summary>
    private static string Question(string name, int answers) => string.Join(", ", Enumerable.Range(0, answers)
        .Select(i => Row("", $"{name}{i}", i == 0 ? "Good" : "Bored", i == 0)).Prepend(Row(name, "", "Talk", false)));

    /// <summary>
    /// The doubled braces mark the inserted values, so single ones stay part of the JSON. The flag
    /// is spelled out because C# would write "True", which JSON doesn't know.
    /// </summary>
    private static string Row(string ask, string answer, string motion, bool isRight) =>
        $$"""{ "mission_story_no": {{Story}}, "motion": "{{motion}}", "ask": "{{ask}}", "answer": "{{answer}}", "result": "", "check": {{(isRight ? "true" : "false")}} }""";

    private void Pick(string answer) => Host.Tap(Shown.First(text => text.Value == answer).Object);

    private void Wait(float seconds) => Host.Step((int)(seconds * Clock.StepsPerSecond));
}
