/*
 * Checks how the client reads an answer's text, with exchange replaced by one that gives status
 * 200: request calls it through the object, so the replacement takes effect.
 */
import { httpClient } from "./httpClient";

function answered(text: string) {
  httpClient.exchange = async () => ({ status: 200, text });
  return httpClient.request({ method: "get", url: "/", headers: {} });
}

// Lists lose their nulls, while the null under "name" stays, being no list entry.
test.each([
  ['{"data":[null,{"tags":[null,null,"a"],"name":null},null]}', { data: [{ tags: ["a"], name: null }] }],
  ["successful", "successful"],
])("the answer %s is read as %j", async (text, data) => {
  expect(await answered(text)).toEqual({ status: 200, data });
});

test.each([
  "<html><body>Bad gateway</body>",
  "\n<!DOCTYPE html><title>Sign in to the network</title>",
  '<?xml version="1.0"?><html/>',
  "<!-- portal --><script>location = 'https://wifi.example'</script>",
])("the web page %j is no answer, whatever its status", (text) =>
  expect(answered(text)).rejects.toMatchObject({ message: "Answered with a web page" }),
);
