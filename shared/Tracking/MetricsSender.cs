/*
 * Turns each document into JSON bytes at once and queues them; a coroutine then puts them to the
 * server, waiting for one request before it starts the next. The queue and the sending flag are
 * shared without a lock, so calls belong on the engine's thread.
 */
using System.Buffers;
using System.Collections;
using System.Net.Http.Headers;
using System.Text.Encodings.Web;
using System.Text.Json;
using Doravix.Engine;

namespace Harrowmint.Shared.Trackings;

/// <summary>Sends documents one after the other. When too many wait the oldest are dropped, and what fails is not tried again.</summary>
internal sealed class MetricsSender(string targetUrl) : Component
{
    private const int MAX_QUEUE_SIZE = 10;
    private const float TimeOut = 30;
    private static readonly JsonWriterOptions compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    private readonly Queue<byte[]> queue = new();
    /// <summary>
    /// Set and cleared by SendQueueCo. While it is true, Send just queues, and the running loop
    /// picks the document up.
    /// </summary>
    private bool sending;

    public void Send(IEnumerable<KeyValuePair<string, object?>> document)
    {
        byte[] json = Write(document);
        if (queue.Count > MAX_QUEUE_SIZE) queue.Dequeue();
        queue.Enqueue(json);
        if (!sending) Run(SendQueueCo());
    }

    private IEnumerator SendQueueCo()
    {
        sending = true;
        while (queue.TryDequeue(out byte[]? json))
        {
            using var content = new ByteArrayContent(json) { Headers = { ContentType = new MediaTypeHeaderValue("application/json") } };
            yield return World.Service<WebRequests>().Send(HttpMethod.Put, targetUrl, TimeOut, content);
        }
        sending = false;
    }

    private static byte[] Write(IEnumerable<KeyValuePair<string, object?>> document)
    {
        var buffer = new ArrayBufferWriter<byte>();
        // The block has to end before the buffer is read: disposing the writer flushes what it
        // still holds.
        using (var json = new Utf8JsonWriter(buffer, compact))
        {
            json.WriteStartObject();
            foreach ((string name, object? value) in document)
            {
                json.WritePropertyName(name);
                // Null becomes a JSON null. A type other than int, float or string, such as bool
                // or long, fails at the cast below.
                if (value is int whole) json.WriteNumberValue(whole);
                else if (value is float number) json.WriteNumberValue(number);
                else json.WriteStringValue((string?)value);
            }
            json.WriteEndObject();
        }
        return buffer.WrittenSpan.ToArray();
    }
}
